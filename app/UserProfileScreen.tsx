export { UserProfileScreen as default } from "@/features/accounts/profile/UserProfileScreen";
