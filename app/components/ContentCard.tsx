export { ContentCard as default } from "@/features/template/ContentCard";
