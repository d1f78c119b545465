export { SchoolScreen as default } from "@/features/school/SchoolScreen";
