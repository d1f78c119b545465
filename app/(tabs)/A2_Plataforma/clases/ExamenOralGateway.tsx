export { LevelGatewayScreen as default } from "@/features/exams/gateways/LevelGatewayScreen";
