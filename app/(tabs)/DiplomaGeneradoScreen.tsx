export { DiplomaGeneradoScreen as default } from "@/features/diplomas/DiplomaGeneradoScreen";
