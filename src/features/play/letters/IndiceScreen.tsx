import { useRouter } from "expo-router";
import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { ALFABETO_ENTRIES, ALFABETO_IMAGENES, ALFABETO_UI } from "@/content/letters/alphabet";
import { Gated } from "@/lesson/ads/Gated";
import { useA1MenuScreenGate } from "@/lesson/ads/useScreenGates";
import { useSchoolLocale } from "@/lesson/SchoolLocaleProvider";
import { useLessonSupport } from "@/lesson/support";
import { Page } from "@/ui/Page";
import { ObjectPicture } from "@/ui/pictures/ObjectPicture";
import { Press } from "@/ui/Press";
import { RADIUS } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

import { AlfabetoExampleText } from "./AlfabetoExampleText";

export { ALFABETO_ENTRIES as alfabetos, ALFABETO_IMAGENES as imagenes } from "@/content/letters/alphabet";

const RED = "#d32f2f";

export function IndiceScreen() {
  const router = useRouter();
  const insets = useSafeAreaInsets();
  const { copy } = useSchoolLocale();
  const { isRtl } = useLessonSupport();

  return (
    <Gated {...useA1MenuScreenGate("alfabeto")}>
      <View style={styles.screen}>
        <Page contentStyle={styles.page}>
          <SupportText text={ALFABETO_UI.title} align="center" role="heading" aria-level={1} style={styles.title} />
          {ALFABETO_ENTRIES.map(({ letra, arabe, ejemplo, traduccion, imagen }) => {
            const picture = ALFABETO_IMAGENES[imagen];
            return (
              <Press
                key={ejemplo}
                onPress={() => router.push({ pathname: "/(tabs)/LetraScreen", params: { letra } })}
                style={styles.card}
              >
                <Text style={styles.letter}>{letra}</Text>
                {isRtl ? <SupportText text={arabe} lang="ar" align="center" style={styles.arabic} /> : null}
                <AlfabetoExampleText ejemplo={ejemplo} traduccionAr={traduccion} />
                {picture ? <ObjectPicture of={picture} size={100} style={styles.picture} /> : null}
              </Press>
            );
          })}
        </Page>
        <Press
          aria-label={copy.courseMenuBack}
          onPress={() => router.replace("/(tabs)/A1_Acceso")}
          style={[styles.back, { top: Math.max(32, insets.top + 8) }]}
        >
          <Text style={styles.backSign}>←</Text>
        </Press>
      </View>
    </Gated>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { alignItems: "center", gap: 16 },
  title: { marginTop: 48, marginHorizontal: 48, fontSize: 22, fontWeight: "700", color: "#000" },
  card: {
    width: "90%",
    alignItems: "center",
    gap: 4,
    padding: 16,
    borderRadius: RADIUS.medium,
    backgroundColor: "#f5f5f5",
  },
  letter: { fontSize: 32, fontWeight: "700", color: RED },
  arabic: { fontSize: 32, fontWeight: "700", color: "#1976d2" },
  picture: { marginTop: 8 },
  back: {
    position: "absolute",
    left: 16,
    width: 52,
    height: 52,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: RED,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  backSign: { fontSize: 32, lineHeight: 38, fontWeight: "700", color: RED },
});
