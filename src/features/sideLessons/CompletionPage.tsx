import type { PropsWithChildren } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";

import { both, type Bilingual } from "@/content/a1/sideLessons/bilingual";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { Page } from "@/ui/Page";

import { Both } from "./Both";

type Props = PropsWithChildren<{
  icon: IconDrawing;
  title: Bilingual;
  message: Bilingual;
  repeat: Bilingual;
  onRepeat: () => void;
  onBack: () => void;
}>;

/** Ends a lesson. Results stand between the title and the message. */
export function CompletionPage({ icon, title, message, repeat, onRepeat, onBack, children }: Props) {
  return (
    <Page background="#2e6b45" contentStyle={styles.content}>
      <Icon of={icon} size={96} color="#fff" />
      <View role="heading" aria-level={1}>
        <Both text={title} style={styles.title} />
      </View>
      {children}
      <View style={styles.message}>
        <Both text={message} style={styles.text} />
      </View>
      <Choice text={repeat} onPress={onRepeat} />
      <Choice text={both("Volver al Menú", "العودة للقائمة")} onPress={onBack} />
    </Page>
  );
}

function Choice({ text, onPress }: { text: Bilingual; onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
      <Text style={styles.buttonText}>{text.es}</Text>
      <Text style={[styles.buttonText, styles.buttonArabic]}>{text.ar}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 18 },
  title: { fontSize: 26, lineHeight: 36, fontWeight: "800", textAlign: "center", color: "#fff" },
  message: { gap: 6, marginBottom: 10 },
  text: { fontSize: 17, lineHeight: 26, textAlign: "center", color: "#fff" },
  button: {
    width: "100%",
    maxWidth: 340,
    minHeight: 60,
    justifyContent: "center",
    paddingVertical: 8,
    borderRadius: 14,
    backgroundColor: "#fff",
  },
  pressed: { opacity: 0.8 },
  buttonText: { fontSize: 17, lineHeight: 24, fontWeight: "700", textAlign: "center", color: "#2e6b45" },
  buttonArabic: { fontSize: 16, fontWeight: "600", writingDirection: "rtl" },
});
