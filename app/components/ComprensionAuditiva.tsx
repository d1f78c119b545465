export { ComprensionAuditiva as default } from "@/features/listening/ComprensionAuditiva";
