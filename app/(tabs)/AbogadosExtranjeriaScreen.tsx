export { AbogadosExtranjeriaScreen as default } from "@/features/help/AbogadosExtranjeriaScreen";
