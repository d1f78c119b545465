export { FormulariosDocumentos as default } from "@/features/sideLessons/FormulariosDocumentos";
