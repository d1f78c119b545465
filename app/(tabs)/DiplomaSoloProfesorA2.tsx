export { DiplomaSoloProfesorA2 as default } from "@/features/diplomas/DiplomaSoloProfesorA2";
