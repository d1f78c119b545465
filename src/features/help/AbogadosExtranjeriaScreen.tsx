import { StyleSheet, Text } from "react-native";

import { PROVIDERS } from "@/content/help/lawyers";
import { BackArrow } from "@/ui/BackArrow";
import { GREY, INK, PALE_GREEN } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { STEP, TEXT } from "@/ui/scale";
import { useGoBack } from "@/ui/useGoBack";

import { GuideText } from "./GuideText";

export function AbogadosExtranjeriaScreen() {
  const goBack = useGoBack("/AsesoriaScreen");
  return (
    <Page background={PALE_GREEN} header={<BackArrow onPress={goBack} />} contentStyle={styles.page}>
      <Text role="heading" aria-level={1} style={styles.title}>
        Abogados de Extranjería
      </Text>
      <Text style={styles.subtitle}>Encuentra asesoría legal para inmigrantes</Text>
      <GuideText blocks={PROVIDERS} />
      <Text style={styles.note}>
        * Esta información es orientativa. Contacta directamente con los profesionales para confirmar servicios y
        tarifas.
      </Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 4 * STEP },
  title: { ...TEXT.display, fontWeight: "800", color: INK },
  subtitle: { ...TEXT.large, color: GREY },
  note: { ...TEXT.small, color: GREY },
});
