export { ExpresionNivel1Screen as default } from "@/features/a1/ExpresionNivel1Screen";
