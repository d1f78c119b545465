export { UnidadCardScreen as default } from "@/features/a1/UnidadCard";
