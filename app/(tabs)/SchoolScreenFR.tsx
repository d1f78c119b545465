export { SchoolScreenFR as default } from "@/features/courses/school/SchoolScreen";
