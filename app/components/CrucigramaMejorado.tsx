export { CrucigramaMejorado as default } from "@/features/crosswords/CrucigramaMejorado";
