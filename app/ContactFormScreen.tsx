export { ContactFormScreen as default } from "@/features/accounts/ContactFormScreen";
