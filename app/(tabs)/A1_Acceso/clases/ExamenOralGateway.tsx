export { A1GatewayScreen as default } from "@/features/exams/gateways/A1GatewayScreen";
