import { useRouter, type Href } from "expo-router";
import { KeyboardAvoidingView, Linking, Platform, StyleSheet, Text, TextInput } from "react-native";

import { A2_WRITING_TOPICS, B1_WRITING_TOPICS } from "@/content/practice/writingTopics";
import type { Translated } from "@/content/translated";
import { showAlert } from "@/device/alerts";
import { useLearnerDraft } from "@/session/useLearnerDraft";
import { CLICK_TO_CHAT_URL } from "@/settings";
import { ActionButton } from "@/ui/ActionButton";
import { BackArrow } from "@/ui/BackArrow";
import { Card } from "@/ui/Card";
import { GREEN, INK, LINE, PALE_GREEN, PLACEHOLDER } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TARGET, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

type Props = { level: "A2" | "B1"; hub: Href; topics: Translated[] };

const MESSAGING_GREEN = "#25D366";
const LONGEST_TEXT = 1200;
const NOTHING_WRITTEN = { current: 0, text: "" };

/** A browser stays silent when no app takes a link of WhatsApp's own kind; the web address offers other ways. */
const SEND = Platform.OS === "web" ? `${CLICK_TO_CHAT_URL}/` : "whatsapp://send";

/** The field may cut a pasted text in the middle of an emoji, and half a character can't be encoded. */
const HALF_CHARACTER = /[\uD800-\uDBFF](?![\uDC00-\uDFFF])/g;

function MessagingExpressionScreen({ level, hub, topics }: Props) {
  const router = useRouter();
  const [{ current, text }, setDraft] = useLearnerDraft(`${level}_redaccion`, NOTHING_WRITTEN);
  const topic = topics[current];

  function cambiarTema() {
    // One of the others, each as likely.
    const steps = 1 + Math.floor(Math.random() * (topics.length - 1));
    setDraft((now) => ({ ...now, current: (current + steps) % topics.length }));
  }

  function enviarWhatsApp() {
    if (!text.trim()) {
      showAlert("Atención", "Por favor escribe tu texto antes de enviarlo.");
      return;
    }
    const message = `Tema: ${topic.es}\n${text.replace(HALF_CHARACTER, "")}`;
    Linking.openURL(`${SEND}?text=${encodeURIComponent(message)}`).catch(() =>
      showAlert("Error", "No se pudo abrir واتساب."),
    );
  }

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <Page background={PALE_GREEN} contentStyle={styles.page}>
        <BackArrow label="Volver a unidades" labelled color={GREEN} onPress={() => router.push(hub)} />
        <Text role="heading" aria-level={1} style={styles.title}>
          Expresión Escrita - {level}
        </Text>
        <Card>
          <Text style={styles.topic}>{topic.es}</Text>
          <SupportText text={topic} lang="ar" style={styles.topicArabic} />
          <Press onPress={cambiarTema} style={styles.change}>
            <Text style={styles.changeText}>Cambiar tema</Text>
          </Press>
        </Card>
        <Text style={styles.label}>Tu texto:</Text>
        <TextInput
          multiline
          aria-label="Tu texto"
          placeholder="Escribe aquí tu texto..."
          placeholderTextColor={PLACEHOLDER}
          maxLength={LONGEST_TEXT}
          value={text}
          onChangeText={(typed) => setDraft((now) => ({ ...now, text: typed }))}
          style={styles.text}
        />
        <ActionButton look="gold" color={MESSAGING_GREEN} text="Enviar por واتساب" onPress={enviarWhatsApp} />
      </Page>
    </KeyboardAvoidingView>
  );
}

export const ExpresionEscritaA2 = () => (
  <MessagingExpressionScreen level="A2" hub="/A2_Plataforma" topics={A2_WRITING_TOPICS} />
);

export const ExpresionEscritaB1 = () => (
  <MessagingExpressionScreen level="B1" hub="/B1_Umbral" topics={B1_WRITING_TOPICS} />
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: 4 * STEP },
  title: { ...TEXT.title, fontWeight: "700", textAlign: "center", color: INK },
  topic: { ...TEXT.large, fontWeight: "700", color: INK },
  topicArabic: TEXT.large,
  change: {
    alignSelf: "flex-end",
    minHeight: TARGET,
    justifyContent: "center",
    paddingHorizontal: 4 * STEP,
    borderRadius: RADIUS.medium,
    backgroundColor: PALE_GREEN,
  },
  changeText: { ...TEXT.body, fontWeight: "700", color: GREEN },
  label: { ...TEXT.large, fontWeight: "700", color: INK },
  text: {
    ...TEXT.large,
    minHeight: 180,
    maxHeight: 320,
    padding: 4 * STEP,
    borderWidth: 1,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
    textAlignVertical: "top",
    color: INK,
  },
});
