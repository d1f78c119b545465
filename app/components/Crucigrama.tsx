export { CrucigramaScreen as default } from "@/features/crosswords/CrucigramaScreen";
