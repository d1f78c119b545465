export { LetrerosCarteles as default } from "@/features/sideLessons/LetrerosCarteles";
