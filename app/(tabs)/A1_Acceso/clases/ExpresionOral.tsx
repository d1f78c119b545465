export { ExpresionOralA1 as default } from "@/features/courses/practice/oralExpression/OralExpressionScreen";
