export { CompletarPerfilScreen as default } from "@/features/accounts/profile/CompletarPerfilScreen";
