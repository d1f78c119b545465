export { MainLayout as default } from "@/ui/MainLayout";
