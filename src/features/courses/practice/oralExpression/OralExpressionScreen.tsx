import { useRouter, type Href } from "expo-router";
import Mic from "icons/mic";
import { useCallback, useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { A1_SPEAKING_TASKS, A2_SPEAKING_TASKS, type SpeakingTask } from "@/content/practice/oralExpression";
import type { Translated } from "@/content/translated";
import { showAlert } from "@/device/alerts";
import type { SpeechPageMessage } from "@/engines/speech/messages";
import { scoreSimilarity } from "@/engines/speech/scoreSimilarity";
import { microphoneAllowed } from "@/engines/speech/SpeechWindow";
import { TranscriptWindow } from "@/engines/speech/TranscriptWindow";
import { ActionButton } from "@/ui/ActionButton";
import { BackArrow } from "@/ui/BackArrow";
import { BilingualText } from "@/ui/BilingualText";
import { Card } from "@/ui/Card";
import { BLUE, GREEN, GREY, INK, PALE_GREEN } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

import { SpeakingTaskCard } from "./SpeakingTaskCard";

type Props = {
  level: "A1" | "A2";
  hub: Href;
  accent: string;
  tasks: SpeakingTask[];
};

const SUBTITLE = {
  es: "Practica hablando con guías y audios modelo",
  ar: "تدرّب على التحدث باستخدام إرشادات ونماذج صوتية",
  fr: "Entraîne-toi à parler avec des consignes et des modèles audio",
  en: "Practise speaking with guidance and audio models",
};
const TIPS_TITLE = {
  es: "Consejos de práctica",
  ar: "نصائح للتدريب",
  fr: "Conseils d’entraînement",
  en: "Practice tips",
};
const TIPS = [
  {
    es: "• Habla en voz alta 2-3 veces cada respuesta.",
    ar: "• تكلّم بصوت عالٍ \u20662-3\u2069 مرات لكل إجابة.",
    fr: "• Dis chaque réponse 2 ou 3 fois à voix haute.",
    en: "• Say each answer aloud 2 or 3 times.",
  },
  {
    es: "• Imitar el ritmo del audio y la pronunciación.",
    ar: "• قُم بتقليد إيقاع الصوت والنطق.",
    fr: "• Imite le rythme de l’audio et la prononciation.",
    en: "• Copy the rhythm of the audio and the pronunciation.",
  },
  {
    es: "• Usa conectores: y, pero, porque.",
    ar: "• استخدم روابط: و، لكن، لأن.",
    fr: "• Utilise des mots de liaison : y, pero, porque.",
    en: "• Use linking words: y, pero, porque.",
  },
];
const TASKS_TITLE = {
  es: "Lee el texto y comprueba tu español en el resultado de coincidencia",
  ar: "أنشطة موجهة",
  fr: "Activités guidées",
  en: "Guided activities",
};

/** Speaking tasks with model answers to read aloud. Practice only: nothing is kept. */
function OralExpressionScreen(props: Props) {
  return (
    <RenewOnLeave>
      <SpeakingPractice {...props} />
    </RenewOnLeave>
  );
}

function SpeakingPractice({ level, hub, accent, tasks }: Props) {
  const router = useRouter();
  const [transcripts, setTranscripts] = useState<Record<number, string>>({});
  const [reading, setReading] = useState<{ task: number; score?: number }>({ task: 0 });
  const [windowOpen, setWindowOpen] = useState(false);
  const closeWindow = useCallback(() => setWindowOpen(false), []);

  async function openWebRecognition(task: number) {
    if (!(await microphoneAllowed("Debes conceder acceso al micrófono para usar esta función."))) return;
    setReading({ task });
    setWindowOpen(true);
  }

  function handleMessage({ type, payload }: SpeechPageMessage) {
    if (type === "error") showAlert("Reconocimiento web", String(payload || "Error"));
    if (type !== "result") return;
    const transcript = String(payload ?? "");
    const { task } = reading;
    setTranscripts((current) => ({ ...current, [task]: transcript }));
    setReading({ task, score: scoreSimilarity(transcript, tasks[task].audio) });
  }

  return (
    <Page header={<BackArrow onPress={() => router.replace(hub)} />} background={PALE_GREEN} contentStyle={styles.page}>
      <View style={styles.header}>
        <View style={[styles.picture, { backgroundColor: accent }]}>
          <Icon of={Mic} size={44} color="#fff" />
        </View>
        <View role="heading" aria-level={1}>
          <BilingualText
            text={{
              es: `Expresión Oral ${level}`,
              ar: `التعبير الشفوي ${level}`,
              fr: `Expression orale ${level}`,
              en: `Speaking ${level}`,
            }}
            style={styles.title}
          />
        </View>
        <BilingualText text={SUBTITLE} style={styles.subtitle} />
      </View>

      <Card>
        <SectionTitle text={TIPS_TITLE} />
        {TIPS.map(({ es }) => (
          <Text key={es} style={styles.tip}>
            {es}
          </Text>
        ))}
        {TIPS.map((tip) => (
          <SupportText text={tip} key={tip.es} style={styles.tip} />
        ))}
      </Card>

      <SectionTitle text={TASKS_TITLE} />
      {tasks.map((task, index) => (
        <SpeakingTaskCard
          key={task.es}
          task={task}
          accent={accent}
          transcript={transcripts[index] ?? ""}
          onSpeak={() => openWebRecognition(index)}
        />
      ))}

      <TranscriptWindow
        visible={windowOpen}
        target={tasks[reading.task].audio}
        score={reading.score}
        onMessage={handleMessage}
        onClose={closeWindow}
        footer={<ActionButton text="Comprobar" onPress={closeWindow} />}
      />
    </Page>
  );
}

function SectionTitle({ text }: { text: Translated }) {
  return (
    <View role="heading" aria-level={2}>
      <BilingualText text={text} style={styles.cardTitle} />
    </View>
  );
}

export function ExpresionOralA1() {
  return <OralExpressionScreen level="A1" hub="/(tabs)/A1_Acceso" accent={GREEN} tasks={A1_SPEAKING_TASKS} />;
}

export function ExpresionOralA2() {
  return <OralExpressionScreen level="A2" hub="/(tabs)/A2_Plataforma" accent={BLUE} tasks={A2_SPEAKING_TASKS} />;
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  header: { alignItems: "center", gap: 8 },
  picture: { width: 84, height: 84, borderRadius: 42, alignItems: "center", justifyContent: "center" },
  title: { ...TEXT.title, fontWeight: "800", textAlign: "center", color: INK },
  subtitle: { ...TEXT.body, textAlign: "center", color: GREY },
  cardTitle: { ...TEXT.large, fontWeight: "700", color: INK },
  tip: { ...TEXT.body, color: INK },
});
