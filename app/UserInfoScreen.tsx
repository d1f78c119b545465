export { UserInfoScreen as default } from "@/features/accounts/debug/UserInfoScreen";
