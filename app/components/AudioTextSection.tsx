export { AudioTextSection as default } from "@/features/listening/AudioTextSection";
