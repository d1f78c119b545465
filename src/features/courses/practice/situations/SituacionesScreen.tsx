import { useRouter } from "expo-router";
import ChevronRight from "icons/chevron-right";
import { Image, StyleSheet, Text, View } from "react-native";

import { categorias, type SituationCategory } from "@/content/practice/situations/menu";
import { GOLD } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TARGET, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

import { drawingOf } from "./drawings";

export function SituacionesScreen() {
  const router = useRouter();
  return (
    <Page background="#121212" contentStyle={styles.page}>
      <Press onPress={() => router.push("/")} style={styles.back}>
        <Text style={styles.backText}>⟵ Volver a la Pantalla de Inicio</Text>
      </Press>
      <Text role="heading" aria-level={1} style={styles.title}>
        Situaciones Cotidianas
      </Text>
      {categorias.map((situation) => (
        <Press
          key={situation.key}
          onPress={() => router.push({ pathname: "/DialogoScreen", params: { categoria: situation.key } })}
          style={styles.row}
        >
          <Picture of={situation.icon} />
          <View style={styles.names}>
            <Text style={styles.name}>{situation.es}</Text>
            <SupportText text={situation.ar} lang="ar" style={styles.arabic} />
          </View>
          <Icon of={ChevronRight} color={GOLD} />
        </Press>
      ))}
    </Page>
  );
}

function Picture({ of }: { of: SituationCategory["icon"] }) {
  if (typeof of === "string") return <Icon of={drawingOf(of)} color={GOLD} size={28} />;
  return <Image source={of} resizeMode="contain" tintColor={GOLD} style={styles.picture} />;
}

const styles = StyleSheet.create({
  page: { gap: 3 * STEP },
  back: { alignSelf: "flex-start", minHeight: TARGET, justifyContent: "center" },
  backText: { ...TEXT.body, fontWeight: "600", color: GOLD },
  title: { ...TEXT.title, fontWeight: "700", color: GOLD, textAlign: "center", textTransform: "uppercase" },
  row: {
    minHeight: 72,
    flexDirection: "row",
    alignItems: "center",
    gap: 4 * STEP,
    paddingHorizontal: 4 * STEP,
    paddingVertical: 2 * STEP,
    borderRadius: RADIUS.medium,
    backgroundColor: "#1f1f1f",
  },
  picture: { width: 32, height: 32 },
  names: { flex: 1 },
  name: { ...TEXT.large, fontWeight: "700", color: GOLD },
  arabic: { color: "#E6C94C" },
});
