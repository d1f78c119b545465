export { MarketingPoster as default } from "@/features/promo/MarketingPoster";
