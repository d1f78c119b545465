export { DiplomaScreen as default } from "@/features/diplomas/DiplomaScreen";
