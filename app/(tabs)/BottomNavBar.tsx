export { BottomNavBar as default } from "@/features/template/BottomNavBar";
