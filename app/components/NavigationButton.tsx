export { NavigationButton as default } from "@/features/template/NavigationButton";
