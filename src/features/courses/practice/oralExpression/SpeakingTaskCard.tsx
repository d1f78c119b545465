import Mic from "icons/mic";
import { StyleSheet, Text, View } from "react-native";

import type { SpeakingTask } from "@/content/practice/oralExpression";
import { scoreSimilarity } from "@/engines/speech/scoreSimilarity";
import { ActionButton } from "@/ui/ActionButton";
import { BilingualText } from "@/ui/BilingualText";
import { Card } from "@/ui/Card";
import { GREY, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { RADIUS, TEXT } from "@/ui/scale";
import { TaughtText } from "@/ui/TaughtText";

type Props = { task: SpeakingTask; accent: string; transcript: string; onSpeak: () => void };

const SPEAK = { ar: "تحدث", fr: "Parler", en: "Speak" };
const HINT = {
  es: "Repite el modelo en voz alta. Luego intenta decir 1 frase extra (por ejemplo: dónde, cuándo, con quién).",
  ar: "أعد النموذج بصوت عالٍ. ثم حاول إضافة جملة أخرى (مثلاً: أين، متى، مع من).",
  fr: "Répète le modèle à voix haute. Essaie ensuite de dire une phrase de plus (par exemple : où, quand, avec qui).",
  en: "Repeat the model aloud. Then try to say one more sentence (for example: where, when, with whom).",
};

export function SpeakingTaskCard({ task, accent, transcript, onSpeak }: Props) {
  return (
    <Card>
      <BilingualText text={task} style={styles.task} />
      <View style={[styles.model, { borderLeftColor: accent }]}>
        <Text style={[styles.label, { color: accent }]}>Modelo</Text>
        <TaughtText style={styles.sentence}>{task.audio}</TaughtText>
      </View>
      <ActionButton text="Hablar" support={SPEAK} icon={Mic} onPress={onSpeak} />
      <View style={styles.heard}>
        <Text style={styles.label}>Tu transcripción:</Text>
        <Text style={styles.sentence}>{transcript || "—"}</Text>
        <Text style={styles.match}>{`Coincidencia: ${scoreSimilarity(transcript, task.audio)}%`}</Text>
      </View>
      <BilingualText text={HINT} style={styles.hint} />
    </Card>
  );
}

const styles = StyleSheet.create({
  task: { ...TEXT.large, fontWeight: "600", color: INK },
  model: { padding: 16, gap: 4, borderLeftWidth: 4, borderRadius: RADIUS.small, backgroundColor: PALE_GREEN },
  label: { ...TEXT.small, fontWeight: "700", color: GREY },
  sentence: { ...TEXT.large, color: INK },
  heard: { padding: 16, gap: 4, borderRadius: RADIUS.medium, borderWidth: 1, borderColor: LINE },
  match: { ...TEXT.body, fontWeight: "700", color: INK },
  hint: { ...TEXT.small, color: "#666" },
});
