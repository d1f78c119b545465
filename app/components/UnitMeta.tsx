export { UnitMeta as default } from "@/features/unitMeta/UnitMeta";
