export { PruebaVozScreen as default } from "@/features/voiceTests/PruebaVozScreen";
