export { TestVoiceScreen as default } from "@/features/voiceTests/TestVoiceScreen";
