export { OfferWebViewScreen as default } from "@/features/promo/OfferWebViewScreen";
