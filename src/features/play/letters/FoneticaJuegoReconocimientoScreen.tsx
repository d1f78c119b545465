import { useRouter } from "expo-router";
import Mic from "icons/mic";
import { useCallback, useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { FONETICA_UI, PHONETICS_PHRASES } from "@/content/letters/phonetics";
import { showAlert } from "@/device/alerts";
import type { SpeechPageMessage } from "@/engines/speech/messages";
import { scoreSimilarity } from "@/engines/speech/scoreSimilarity";
import { microphoneAllowed } from "@/engines/speech/SpeechWindow";
import { TranscriptWindow } from "@/engines/speech/TranscriptWindow";
import { LessonSupportText } from "@/lesson/support";
import { ActionButton } from "@/ui/ActionButton";
import { BackArrow } from "@/ui/BackArrow";
import { Card } from "@/ui/Card";
import { GREEN, GREY, INK, PALE_GREEN, RED } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { TaughtText } from "@/ui/TaughtText";
import { TEXT } from "@/ui/scale";

const FEEDBACK = [
  { from: 90, text: "¡Enhorabuena!", emoji: "😄", color: GREEN },
  { from: 70, text: "Muy bien, sigue así", emoji: "🙂", color: GREEN },
  { from: 50, text: "Bien, puedes mejorar", emoji: "😐", color: "#8a5a00" },
  { from: 0, text: "Sigue intentando", emoji: "😕", color: RED },
];

/** What a reading is worth; nothing before there is one. */
export const getFeedback = (score?: number) =>
  score === undefined ? undefined : FEEDBACK.find(({ from }) => score >= from);

type Reading = { transcript: string; score: number };

/** Tongue twisters and sayings to read aloud, in any order. The last reading of each counts. */
export function FoneticaJuegoReconocimientoScreen() {
  const router = useRouter();
  const [opening, setOpening] = useState<number>();
  const [current, setCurrent] = useState<number>();
  const [windowOpen, setWindowOpen] = useState(false);
  const [readings, setReadings] = useState<Record<number, Reading>>({});
  const closeWindow = useCallback(() => setWindowOpen(false), []);

  async function iniciarGrabacion(phrase: number) {
    setOpening(phrase);
    await abrirReconocimiento(phrase);
    setOpening(undefined);
  }

  async function abrirReconocimiento(phrase: number) {
    if (!(await microphoneAllowed("Debes conceder acceso al micrófono para usar esta función."))) return;
    setCurrent(phrase);
    setWindowOpen(true);
  }

  function handleMessage({ type, payload }: SpeechPageMessage) {
    if (type === "error") showAlert("Reconocimiento web", String(payload || "Error"));
    if (type !== "result" || current === undefined) return;
    const transcript = String(payload ?? "");
    const score = scoreSimilarity(transcript, PHONETICS_PHRASES[current]);
    setReadings((before) => ({ ...before, [current]: { transcript, score } }));
  }

  return (
    <Page
      header={<BackArrow onPress={() => router.replace("/(tabs)/FoneticaMenuScreen")} />}
      background={PALE_GREEN}
      contentStyle={styles.page}
    >
      <View>
        <Text role="heading" aria-level={1} style={styles.title}>
          Practica tu pronunciación
        </Text>
        <LessonSupportText bundle={FONETICA_UI.gameSubtitle} style={styles.subtitle} />
      </View>
      {PHONETICS_PHRASES.map((phrase, index) => (
        <Phrase
          key={phrase}
          phrase={phrase}
          reading={readings[index]}
          opening={index === opening}
          disabled={opening !== undefined}
          onRecord={() => iniciarGrabacion(index)}
        />
      ))}
      <Text style={styles.note}>
        Graba tu pronunciación y usa el reconocimiento de voz para recibir feedback inmediato.
      </Text>
      <TranscriptWindow
        visible={windowOpen}
        target={PHONETICS_PHRASES[current ?? 0]}
        score={current === undefined ? undefined : readings[current]?.score}
        onMessage={handleMessage}
        onClose={closeWindow}
      />
    </Page>
  );
}

type PhraseProps = {
  phrase: string;
  reading?: Reading;
  /** Waits for the microphone. */
  opening: boolean;
  disabled: boolean;
  onRecord: () => void;
};

function Phrase({ phrase, reading, opening, disabled, onRecord }: PhraseProps) {
  const feedback = getFeedback(reading?.score);
  return (
    <Card>
      {feedback ? (
        <View style={styles.feedback}>
          <Text style={[styles.verdict, { color: feedback.color }]}>{feedback.text}</Text>
          <Text style={styles.face}>{feedback.emoji}</Text>
        </View>
      ) : null}
      <TaughtText style={styles.phrase}>{phrase}</TaughtText>
      <ActionButton
        icon={Mic}
        text={opening ? "Iniciando..." : "Grabar"}
        color={opening ? RED : GREEN}
        disabled={disabled}
        onPress={onRecord}
      />
      <View style={styles.transcript}>
        <Text style={styles.label}>Tu transcripción:</Text>
        <TaughtText style={styles.heard}>{reading?.transcript || "—"}</TaughtText>
        <Text style={styles.label}>Coincidencia: {reading ? `${reading.score}%` : "—"}</Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  title: { ...TEXT.title, fontWeight: "700", textAlign: "center", color: INK },
  subtitle: { ...TEXT.large, textAlign: "center" },
  feedback: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  verdict: { ...TEXT.large, flexShrink: 1, fontWeight: "700" },
  face: { fontSize: 28, lineHeight: 36 },
  phrase: { ...TEXT.heading, color: INK },
  transcript: { gap: 2, padding: 12, borderRadius: 8, backgroundColor: "#f1f3f2" },
  label: { ...TEXT.small, fontWeight: "600", color: GREY },
  heard: { ...TEXT.body, color: INK },
  note: { ...TEXT.body, textAlign: "center", color: GREY },
});
