export { HomeScreenContent as default } from "@/features/home/HomeScreenContent";
