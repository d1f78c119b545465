import { useRouter } from "expo-router";

import { useGoBack } from "@/ui/useGoBack";

import { PolicyPage } from "./PolicyPage";
import { DATA_ACCESS, PRIVACY, SECURITY, type Policy } from "./texts";

/** Its way back always leads to the school, which takes the page's place. */
function PolicyBesideSchool({ policy }: { policy: Policy }) {
  const router = useRouter();
  return <PolicyPage policy={policy} onBack={() => router.replace("/(tabs)/SchoolScreen")} />;
}

export const PoliticaAccesoDatosScreen = () => <PolicyBesideSchool policy={DATA_ACCESS} />;
export const PoliticaSeguridadScreen = () => <PolicyBesideSchool policy={SECURITY} />;
export const PoliticaPrivacidadScreen = () => <PolicyPage policy={PRIVACY} onBack={useGoBack()} />;
