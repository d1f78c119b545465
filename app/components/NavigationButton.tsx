export { NavigationButton as default } from "@/ui/NavigationButton";
