export { ExpresionEscritaA2 as default } from "@/features/courses/practice/writtenExpression/MessagingExpressionScreen";
