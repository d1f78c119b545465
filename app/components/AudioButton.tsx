export { AudioButton as default } from "@/ui/AudioButton";
