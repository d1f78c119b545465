export { TestFirebaseScreen as default } from "@/features/accounts/debug/TestFirebaseScreen";
