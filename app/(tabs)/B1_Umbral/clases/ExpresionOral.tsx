export { ExpresionOralB1 as default } from "@/features/courses/practice/readingAloud/ReadingPracticeScreen";
