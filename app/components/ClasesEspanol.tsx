export { ClasesEspanol as default } from "@/features/template/ClasesEspanol";
