export { ExpresionOralA2 as default } from "@/features/courses/practice/oralExpression/OralExpressionScreen";
