import { useLocalSearchParams, useRouter, type Href } from "expo-router";
import { StyleSheet, Text, View } from "react-native";

import { A1_GRAMMAR } from "@/content/reference/grammar/a1";
import type { GrammarBlock } from "@/content/reference/grammar/blocks";
import { LEVEL_GRAMMAR } from "@/content/reference/grammar/higherLevels";
import { Gated } from "@/lesson/ads/Gated";
import { useA1MenuScreenGate } from "@/lesson/ads/useScreenGates";
import { useSchoolLocale } from "@/lesson/SchoolLocaleProvider";
import { useLessonSupport } from "@/lesson/support";
import { INK, PALE_GREEN } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { RADIUS, TEXT } from "@/ui/scale";

import { GrammarBlocks } from "./GrammarBlocks";
import { PillButton } from "./PillButton";

const HUBS = new Map<string, Href>([
  ["A2", "/(tabs)/A2_Plataforma"],
  ["B1", "/(tabs)/B1_Umbral"],
  ["B2", "/(tabs)/B2_Avanzado"],
]);

const TOPICS: { text: string; to: Href }[] = [
  { text: "Verbos", to: "/VerbosScreen" },
  { text: "Adjetivos", to: "/AdjetivosScreen" },
  { text: "Ser y Estar", to: "/SerEstarScreen" },
];

const NOTHING: GrammarBlock[] = [];

/** The grammar of a level. The higher levels are explained in Arabic only; other learners get the basics. */
export function GramaticaScreen() {
  const router = useRouter();
  const { nivel } = useLocalSearchParams<{ nivel?: string }>();
  const level = nivel || "A1";
  const { copy } = useSchoolLocale();
  const { simpleCourse } = useLessonSupport();
  const gate = useA1MenuScreenGate(level === "A1" ? "gramatica" : "");

  const hub = HUBS.get(level);
  const blocks = simpleCourse || level === "A1" ? A1_GRAMMAR : hub ? LEVEL_GRAMMAR[level] : NOTHING;
  return (
    <Gated {...gate}>
      <Page key={level}>
        <PillButton
          text={hub ? `⟵ Volver al Menú ${level}` : copy.courseMenuBack}
          onPress={() => router.push(hub ?? "/(tabs)/A1_Acceso")}
        />
        <Text role="heading" aria-level={1} style={styles.title}>
          Gramática
        </Text>
        <View style={styles.topics}>
          <Text role="heading" aria-level={2} style={styles.topicsTitle}>
            Temas gramaticales
          </Text>
          {TOPICS.map(({ text, to }) => (
            <PillButton key={text} wide text={text} onPress={() => router.push(to)} />
          ))}
        </View>
        <GrammarBlocks blocks={blocks} />
      </Page>
    </Gated>
  );
}

const styles = StyleSheet.create({
  title: { ...TEXT.display, marginVertical: 16, fontWeight: "700", textAlign: "center", color: INK },
  topics: { gap: 10, padding: 16, borderRadius: RADIUS.medium, backgroundColor: PALE_GREEN },
  topicsTitle: { ...TEXT.large, fontWeight: "700", color: INK },
});
