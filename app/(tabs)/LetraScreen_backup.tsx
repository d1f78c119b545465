export { LetraScreen as default } from "@/features/unlisted/OlderLetraScreen";
