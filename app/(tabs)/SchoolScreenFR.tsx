export { SchoolScreenFR as default } from "@/features/school/CourseHubScreen";
