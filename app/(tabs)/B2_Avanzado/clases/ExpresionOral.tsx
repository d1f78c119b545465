export { ExpresionOralB2 as default } from "@/features/courses/practice/readingAloud/ReadingPracticeScreen";
