export { A1Acceso as default } from "@/features/a1/A1Acceso";
