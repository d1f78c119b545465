import { useLocalSearchParams, useNavigation, useRouter } from "expo-router";
import BookOpen from "icons/book-open";
import Lightbulb from "icons/lightbulb";
import { useRef, useState } from "react";
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from "react-native";

import {
  COMPONER_FRASES_UI,
  esArBundle,
  getEjerciciosForLeccion,
  getLeccionesByLevel,
  isSentenceLevel,
  lessonOfLabel,
} from "@/content/reference/sentences";
import type { SentenceExample } from "@/content/reference/sentences/lesson";
import type { SupportTexts, Translated } from "@/content/translated";
import { showAlert } from "@/device/alerts";
import { EjerciciosInteractivos } from "@/engines/exercises/EjerciciosInteractivos";
import { COURSE_MODE } from "@/engines/exercises/modes";
import type { ExerciseProgress } from "@/engines/exercises/types";
import { Gated } from "@/lesson/ads/Gated";
import { useA1MenuScreenGate } from "@/lesson/ads/useScreenGates";
import { StepButtons } from "@/lesson/steps/StepButtons";
import { LessonSupportText, useLessonSupport } from "@/lesson/support";
import { BackArrow } from "@/ui/BackArrow";
import { Card } from "@/ui/Card";
import { GREEN, GREY, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { RADIUS, TEXT } from "@/ui/scale";
import { TaughtText } from "@/ui/TaughtText";
import { useGoBack } from "@/ui/useGoBack";

const HUB = "/(tabs)/A1_Acceso";

export function AprendeComponerFrasesScreen() {
  return (
    <Gated {...useA1MenuScreenGate("frases")}>
      <RenewOnLeave>
        <SentenceLessons />
      </RenewOnLeave>
    </Gated>
  );
}

function useLevel() {
  const { simpleCourse } = useLessonSupport();
  const { nivel } = useLocalSearchParams<{ nivel?: string | string[] }>();
  const asked = String([nivel].flat()[0]).toUpperCase();
  return !simpleCourse && isSentenceLevel(asked) ? asked : "A1";
}

function SentenceLessons() {
  const router = useRouter();
  const goBack = useGoBack(HUB);
  const navigation = useNavigation();
  const { lang, simpleCourse } = useLessonSupport();
  const level = useLevel();
  const [position, setPosition] = useState(0);
  const lessons = getLeccionesByLevel(level);
  const { id, titulo, explicacion, ejemplos } = lessons[position];

  function siguienteLeccion() {
    if (position < lessons.length - 1) return setPosition(position + 1);
    showAlert(
      "¡Felicidades!",
      `Has completado todas las lecciones de nivel ${level} sobre cómo componer frases. ¡Sigue practicando!`,
      [
        { text: "Volver al inicio", onPress: () => setPosition(0) },
        { text: "Salir", onPress: () => navigation.isFocused() && goBack() },
      ],
      { celebrates: true },
    );
  }

  return (
    // A new lesson begins at the top of its page.
    <Page key={position} background={PALE_GREEN} contentStyle={styles.page}>
      <BackArrow onPress={() => router.push(HUB)} />
      <View style={styles.header}>
        <Icon of={BookOpen} size={40} color={GREEN} />
        <Text role="heading" aria-level={1} style={styles.title}>
          Aprende a Componer Frases
        </Text>
        <LessonSupportText bundle={COMPONER_FRASES_UI.headerTitle} style={styles.centred} />
        {simpleCourse ? null : <Text style={styles.level}>{`Nivel ${level}`}</Text>}
      </View>

      <View style={styles.progress}>
        <Text style={styles.counter}>{lessonOfLabel(lang, position + 1, lessons.length)}</Text>
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${((position + 1) / lessons.length) * 100}%` }]} />
        </View>
      </View>

      <Card>
        <View role="heading" aria-level={2}>
          <Text style={[styles.lessonTitle, styles.centred]}>{titulo.es}</Text>
          <SupportLine of={titulo} style={styles.centred} />
        </View>

        <View style={styles.explanation}>
          <Heading es="Explicación" support={COMPONER_FRASES_UI.explanationLabel} />
          <Text style={styles.text}>{explicacion.es}</Text>
          <SupportLine of={explicacion} />
        </View>

        <Heading es="Ejemplos" support={COMPONER_FRASES_UI.examplesTitle} />
        {ejemplos.map((example, index) => (
          <ExampleCard key={example.es} example={example} number={index + 1} />
        ))}

        <Heading es="Ejercicios Prácticos" support={COMPONER_FRASES_UI.exercisesTitle} />
        <LessonExercises key={`${level} ${id}`} level={level} id={id} />

        <StepButtons
          step={position}
          steps={lessons.length}
          onPrevious={() => setPosition(position - 1)}
          onNext={siguienteLeccion}
        />
      </Card>
    </Page>
  );
}

function SupportLine({ of: text, style }: { of: Translated; style?: StyleProp<TextStyle> }) {
  const { isRtl } = useLessonSupport();
  const bundle = { ...esArBundle(text.es, text.ar), ...text };
  return <LessonSupportText bundle={bundle} style={[{ textAlign: isRtl ? "right" : "left" }, style]} />;
}

function Heading({ es, support }: { es: string; support: SupportTexts }) {
  const { lang, pick } = useLessonSupport();
  return (
    <Text role="heading" aria-level={3} style={styles.heading}>
      {lang === "ar" ? es : `${es} / ${pick(support)}`}
    </Text>
  );
}

function ExampleCard({ example, number }: { example: SentenceExample; number: number }) {
  return (
    <View style={styles.example}>
      <View style={styles.exampleTitle}>
        <Icon of={Lightbulb} size={20} color={GREEN} />
        <Text style={styles.exampleNumber}>{`Ejemplo ${number}`}</Text>
      </View>
      <TaughtText style={styles.sentence}>{example.es}</TaughtText>
      <SupportLine of={example} />
      <View style={styles.analysis}>
        <Text style={[styles.text, styles.italic]}>{example.explicacion.es}</Text>
        <SupportLine of={example.explicacion} />
      </View>
    </View>
  );
}

function LessonExercises({ level, id }: { level: string; id: string }) {
  const { lang } = useLessonSupport();
  const exercises = getEjerciciosForLeccion(level, id, lang);
  const praised = useRef(false);

  // The block counts its hidden exercises as open, so it never completes by itself.
  function handleProgress({ correct }: ExerciseProgress) {
    const shown = exercises.filter(({ tipo }) => !COURSE_MODE.hidden.includes(tipo)).length;
    if (praised.current || correct < shown) return;
    praised.current = true;
    showAlert(
      "¡Excelente!",
      "Has completado los ejercicios de esta lección. ¡Sigue practicando!",
      [{ text: "Continuar" }],
      { celebrates: true },
    );
  }

  return <EjerciciosInteractivos ejercicios={exercises} onProgressChange={handleProgress} />;
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 4 },
  header: { alignItems: "center", gap: 4 },
  title: { ...TEXT.title, fontWeight: "700", textAlign: "center", color: INK },
  centred: { textAlign: "center" },
  level: { ...TEXT.body, fontWeight: "700", color: GREEN },
  progress: { gap: 8 },
  counter: { ...TEXT.body, textAlign: "center", color: GREY },
  track: { height: 10, borderRadius: 5, overflow: "hidden", backgroundColor: LINE },
  fill: { height: "100%", borderRadius: 5, backgroundColor: GREEN },
  lessonTitle: { ...TEXT.heading, fontWeight: "700", color: INK },
  explanation: { gap: 6, padding: 14, borderRadius: RADIUS.medium, backgroundColor: PALE_GREEN },
  heading: { ...TEXT.large, fontWeight: "700", color: INK },
  text: { ...TEXT.body, color: INK },
  example: { gap: 6, padding: 14, borderWidth: 1, borderColor: LINE, borderRadius: RADIUS.medium },
  exampleTitle: { flexDirection: "row", alignItems: "center", gap: 6 },
  exampleNumber: { ...TEXT.small, fontWeight: "700", color: GREEN },
  sentence: { ...TEXT.large, fontWeight: "600", color: INK },
  analysis: { gap: 4, padding: 10, borderRadius: RADIUS.small, backgroundColor: "#f5f5f5" },
  italic: { fontStyle: "italic" },
});
