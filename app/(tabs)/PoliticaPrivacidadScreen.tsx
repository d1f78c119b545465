export { PoliticaPrivacidadScreen as default } from "@/features/accounts/policies/screens";
