export { AdminUsersScreen as default } from "@/features/accounts/legacy/AdminUsersScreen";
