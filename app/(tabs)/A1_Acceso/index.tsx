export { A1Acceso as default } from "@/features/a1/hub/A1Acceso";
