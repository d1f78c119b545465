export { ClasesEspanolScreen as default } from "@/features/unlisted/openingPages/ClasesEspanol";
