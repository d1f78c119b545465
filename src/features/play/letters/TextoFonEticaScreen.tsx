import { StyleSheet, Text } from "react-native";

import { LESSON_SCRIPT } from "@/content/letters/lesson";
import { GREEN, INK } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

export function TextoFonEticaScreen() {
  return (
    <Page contentStyle={styles.page} scroll={{ tabIndex: 0 }}>
      <Text role="heading" aria-level={1} style={styles.title}>
        Fonética y Pronunciación
      </Text>
      <SupportText text="علم الأصوات والنطق" lang="ar" align="center" style={styles.arabic} />
      <Text style={styles.script}>{LESSON_SCRIPT}</Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", gap: 12 },
  title: { ...TEXT.title, fontWeight: "700", textAlign: "center", color: GREEN },
  arabic: { ...TEXT.heading, fontWeight: "700", color: GREEN },
  script: { ...TEXT.large, alignSelf: "stretch", textAlign: "left", color: INK },
});
