export { PoliticaAccesoDatosScreen as default } from "@/features/accounts/policies/screens";
