export { PoliticaSeguridadScreen as default } from "@/features/accounts/policies/screens";
