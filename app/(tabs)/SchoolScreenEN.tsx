export { SchoolScreenEN as default } from "@/features/school/CourseHubScreen";
