export { NivelesScreen as default } from "@/features/school/NivelesScreen";
