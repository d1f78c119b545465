export { AuthScreen as default } from "@/features/accounts/legacy/AuthScreen";
