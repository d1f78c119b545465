export { ClasesEspanolScreen as default } from "@/features/template/ClasesEspanolScreen";
