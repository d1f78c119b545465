export { DiplomaA2Screen as default } from "@/features/diplomas/DiplomaA2Screen";
