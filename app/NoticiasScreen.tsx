export { NoticiasScreen as default } from "@/features/unlisted/NoticiasScreen";
