export { SchoolScreenEN as default } from "@/features/courses/school/SchoolScreen";
