export { AppNavigator as default } from "@/features/shell/AppNavigator";
