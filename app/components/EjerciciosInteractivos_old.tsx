export { EjerciciosInteractivos as default } from "@/engines/exercises/EjerciciosInteractivos";
