import Mic from "icons/mic";
import { Pressable, StyleSheet, Text, View } from "react-native";

import { both } from "@/content/a1/sideLessons/bilingual";
import type { SpeakingTask } from "@/content/oralExpression";
import { scoreSimilarity } from "@/engines/speech/scoreSimilarity";
import { Icon } from "@/ui/Icon";

import { Both } from "../sideLessons/Both";

type Props = { task: SpeakingTask; accent: string; transcript: string; onSpeak: () => void };

const HINT = both(
  "Repite el modelo en voz alta. Luego intenta decir 1 frase extra (por ejemplo: dónde, cuándo, con quién).",
  "أعد النموذج بصوت عالٍ. ثم حاول إضافة جملة أخرى (مثلاً: أين، متى، مع من).",
);

export function SpeakingTaskCard({ task, accent, transcript, onSpeak }: Props) {
  return (
    <View style={styles.card}>
      <Both text={task} style={styles.task} arabicStyle={styles.arabic} />
      <View style={[styles.model, { borderLeftColor: accent }]}>
        <Text style={[styles.label, { color: accent }]}>Modelo</Text>
        <Text style={styles.sentence}>{task.audio}</Text>
      </View>
      <Pressable
        role="button"
        aria-label="Hablar تحدث"
        onPress={onSpeak}
        style={({ pressed }) => [styles.speak, pressed && styles.pressed]}
      >
        <Icon of={Mic} size={26} color="#fff" />
        <View>
          <Text style={styles.speakText}>Hablar</Text>
          <Text style={styles.speakArabic}>تحدث</Text>
        </View>
      </Pressable>
      <View style={styles.heard}>
        <Text style={styles.label}>Tu transcripción:</Text>
        <Text style={styles.sentence}>{transcript || "—"}</Text>
        <Text style={styles.match}>{`Coincidencia: ${scoreSimilarity(transcript, task.audio)}%`}</Text>
      </View>
      <Both text={HINT} style={styles.hint} arabicStyle={styles.arabic} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, borderRadius: 18, backgroundColor: "#fff" },
  task: { fontSize: 18, lineHeight: 26, fontWeight: "600", color: "#1a1a1a" },
  arabic: { textAlign: "right" },
  model: { padding: 14, gap: 4, borderLeftWidth: 4, borderRadius: 10, backgroundColor: "#f3f6f4" },
  label: { fontSize: 14, fontWeight: "700", color: "#555" },
  sentence: { fontSize: 18, lineHeight: 27, color: "#1a1a1a" },
  speak: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 14,
    minHeight: 62,
    borderRadius: 16,
    backgroundColor: "#1f2933",
  },
  pressed: { backgroundColor: "#3a4753" },
  speakText: { fontSize: 18, lineHeight: 24, fontWeight: "700", textAlign: "center", color: "#fff" },
  speakArabic: { fontSize: 15, lineHeight: 21, textAlign: "center", color: "#fff", writingDirection: "rtl" },
  heard: { padding: 14, gap: 4, borderRadius: 12, borderWidth: 1, borderColor: "#dfe5e1" },
  match: { fontSize: 16, lineHeight: 24, fontWeight: "700", color: "#333" },
  hint: { fontSize: 14, lineHeight: 22, color: "#666" },
});
