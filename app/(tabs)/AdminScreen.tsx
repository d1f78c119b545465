export { AdminScreen as default } from "@/features/accounts/admin/AdminScreen";
