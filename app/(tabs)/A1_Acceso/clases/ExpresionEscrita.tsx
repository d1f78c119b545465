export { ExpresionEscrita as default } from "@/features/sideLessons/ExpresionEscrita";
