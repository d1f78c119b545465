export { VideoPresentationScreen as default } from "@/features/promo/VideoPresentationScreen";
