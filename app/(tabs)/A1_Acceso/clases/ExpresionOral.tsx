export { ExpresionOralA1 as default } from "@/features/expression/levels";
