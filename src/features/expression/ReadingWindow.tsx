import X from "icons/x";
import { Pressable, StyleSheet, Text, View } from "react-native";

import type { SpeechPageMessage } from "@/engines/speech/messages";
import { buildWebTranscriptHTML } from "@/engines/speech/speechPage";
import { SpeechWindow } from "@/engines/speech/SpeechWindow";
import { Icon } from "@/ui/Icon";

type Props = {
  visible: boolean;
  /** The sentence to read. */
  target: string;
  score?: number;
  onMessage: (message: SpeechPageMessage) => void;
  onClose: () => void;
};

const GREEN = "#2e7d32";
const RED = "#c62828";

export function ReadingWindow({ visible, target, score, onMessage, onClose }: Props) {
  const header = (
    <>
      <View style={styles.bar}>
        <Pressable role="button" aria-label="Cerrar" onPress={onClose} style={styles.side}>
          <Icon of={X} size={28} color="#333" />
        </Pressable>
        <Text role="heading" aria-level={1} style={styles.title}>
          Reconocimiento Web (beta)
        </Text>
        <View style={styles.side} />
      </View>
      <View style={styles.target}>
        <Text style={styles.label}>Texto a leer</Text>
        <Text style={styles.sentence}>{target}</Text>
      </View>
    </>
  );
  return (
    <SpeechWindow
      visible={visible}
      html={buildWebTranscriptHTML(target)}
      onMessage={onMessage}
      onClose={onClose}
      header={header}
      pageHeight={380}
      footer={
        <Pressable
          role="button"
          onPress={onClose}
          style={({ pressed }) => [styles.check, pressed && { opacity: 0.8 }]}
        >
          <Text style={styles.checkText}>Comprobar</Text>
        </Pressable>
      }
    >
      {score === undefined ? null : <Score score={score} />}
    </SpeechWindow>
  );
}

function Score({ score }: { score: number }) {
  return (
    <View role="status" aria-live="polite" style={styles.score}>
      {score === 100 ? (
        <Text style={[styles.message, { color: GREEN }]}>¡Enhorabuena!</Text>
      ) : (
        <>
          <Text style={[styles.message, { color: RED }]}>Sigue intentando</Text>
          <Text style={[styles.message, styles.arabic]}>واصل المحاولة</Text>
        </>
      )}
      <View style={styles.result}>
        <Text style={styles.face}>{score === 100 ? "😄" : score >= 50 ? "🙂" : "😐"}</Text>
        <Text style={[styles.percent, { color: score >= 70 ? GREEN : RED }]}>{`${score}%`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", borderBottomWidth: 1, borderBottomColor: "#e5e9e7" },
  side: { width: 52, height: 52, alignItems: "center", justifyContent: "center" },
  title: { flex: 1, fontSize: 18, fontWeight: "700", textAlign: "center", color: "#1a1a1a" },
  target: { margin: 16, marginBottom: 0, padding: 14, gap: 2, borderRadius: 14, backgroundColor: "#f3f6f4" },
  label: { fontSize: 14, fontWeight: "700", color: "#555" },
  sentence: { fontSize: 18, lineHeight: 26, color: "#1a1a1a" },
  score: { alignItems: "center", padding: 8 },
  message: { fontSize: 19, lineHeight: 27, fontWeight: "700", textAlign: "center" },
  arabic: { color: RED, writingDirection: "rtl", fontWeight: "600" },
  result: { flexDirection: "row", alignItems: "center", gap: 14 },
  face: { fontSize: 44, lineHeight: 60 },
  percent: { fontSize: 52, lineHeight: 64, fontWeight: "800" },
  check: {
    margin: 16,
    minHeight: 54,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: "#1f2933",
  },
  checkText: { fontSize: 18, fontWeight: "700", color: "#fff" },
});
