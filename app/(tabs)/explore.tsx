export { TabTwoScreen as default } from "@/features/template/TabTwoScreen";
