export { PreFormacionScreen as default } from "@/features/unlisted/OlderPreFormacionScreen";
