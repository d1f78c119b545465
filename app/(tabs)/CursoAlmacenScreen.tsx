export { UnderConstructionScreen as default } from "@/ui/UnderConstructionScreen";
