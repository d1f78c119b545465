export { ContentCard as default } from "@/ui/ContentCard";
