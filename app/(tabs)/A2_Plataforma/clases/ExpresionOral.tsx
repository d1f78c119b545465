export { ExpresionOralA2 as default } from "@/features/expression/levels";
