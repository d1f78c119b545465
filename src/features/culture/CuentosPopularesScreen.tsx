import Square from "icons/square";
import Volume2 from "icons/volume-2";
import { StyleSheet, Text } from "react-native";

import { POPULAR_TALES, type PopularTale } from "@/content/culture/tales";
import { useQuietOnLeave } from "@/lesson/useQuietOnLeave";
import { ActionButton } from "@/ui/ActionButton";
import { Card } from "@/ui/Card";
import { GREEN, INK, PALE_GREEN } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { useReadAloud } from "@/ui/useReadAloud";

import { BackButton } from "./BackButton";

export function CuentosPopularesScreen() {
  useQuietOnLeave();
  return (
    <Page background={PALE_GREEN} contentStyle={styles.page}>
      <BackButton text="⟵ Volver a la Pantalla de Inicio" to="/" />
      <Text role="heading" aria-level={1} style={styles.heading}>
        Cuentos Populares Españoles
      </Text>
      {POPULAR_TALES.map((tale) => (
        <Tale key={tale.titulo} {...tale} />
      ))}
    </Page>
  );
}

function Tale({ titulo, es, ar }: PopularTale) {
  // A second tale waits for the first.
  const { speaking, toggle } = useReadAloud(es, { queued: true });
  return (
    <Card>
      <Text role="heading" aria-level={2} style={styles.title}>
        {titulo}
      </Text>
      <Text style={styles.text}>{es}</Text>
      <ActionButton
        look="outline"
        icon={speaking ? Square : Volume2}
        text={speaking ? "Detener" : "Escuchar en español"}
        onPress={toggle}
      />
      <SupportText text={ar} lang="ar" style={styles.arabic} />
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { gap: 4 * STEP },
  heading: { ...TEXT.title, fontWeight: "700", color: INK, textAlign: "center" },
  title: { ...TEXT.heading, fontWeight: "700", color: GREEN },
  text: { ...TEXT.large, color: INK, textAlign: "left" },
  arabic: { ...TEXT.large, color: INK },
});
