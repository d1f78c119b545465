export { ExpresionEscritaB1 as default } from "@/features/courses/practice/writtenExpression/MessagingExpressionScreen";
