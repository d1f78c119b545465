import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { LITERARY_EXERCISES, type LiteraryExercise, type TextQuestion } from "@/content/b1/literaturaExpresiones";
import { choice, practiceCard } from "@/content/classes/parts";
import { WritingBox } from "@/engines/exercises/cards/parts";
import { EjerciciosInteractivos } from "@/engines/exercises/EjerciciosInteractivos";
import { useLearnerDraft } from "@/session/useLearnerDraft";
import { ActionButton } from "@/ui/ActionButton";
import { Card } from "@/ui/Card";
import { GREEN, GREY, INK } from "@/ui/colors";
import { TEXT } from "@/ui/scale";
import { TaughtText } from "@/ui/TaughtText";
import { AnswerOption, Verdict } from "@/ui/Verdict";

import { OwnClassPage } from "./OwnClassPage";
import { LessonCard } from "../classes/LessonCard";

type OfKind<Kind extends LiteraryExercise["tipo"]> = Extract<LiteraryExercise, { tipo: Kind }>;
type Judgement = { texto: string; esCorrecto: boolean };

const HEADINGS: Record<LiteraryExercise["tipo"], string> = {
  lectura_comprension: "Literatura Española",
  opcion_multiple: "Gramática Española",
  relacionar: "Expresiones Idiomáticas",
  expresion_escrita: "Expresión Escrita",
  analisis_literario: "Análisis Literario",
};

const ENGINE_EXERCISES = [
  choice(
    "¿Quién escribió Don Quijote de la Mancha?",
    ["Miguel de Cervantes", "Antonio Machado", "Federico García Lorca", "Lope de Vega"],
    1,
  ),
  choice(
    "En el poema, «caminante» y «camino» aparecen varias veces. ¿Cómo se llama este recurso?",
    ["La ironía", "La repetición", "El diálogo", "La pregunta"],
    2,
  ),
];

export function LiteraturaExpresiones() {
  return (
    <OwnClassPage
      plain
      id="LiteraturaExpresiones"
      title="Literatura y Expresiones"
      introduction="Explora la literatura española, mejora tu gramática y aprende expresiones que oirás cada día."
    >
      {LITERARY_EXERCISES.map(renderEjercicio)}
      <LessonCard card={practiceCard(undefined, "Ejercicios de práctica")} />
      {/* The text that the learner writes is part of the class: these alone don't finish it. */}
      <EjerciciosInteractivos ejercicios={ENGINE_EXERCISES} />
    </OwnClassPage>
  );
}

function renderEjercicio(ejercicio: LiteraryExercise, position: number) {
  return (
    <Card key={position}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {HEADINGS[ejercicio.tipo]}
      </Text>
      {"titulo" in ejercicio ? <Text style={styles.title}>{ejercicio.titulo}</Text> : null}
      {renderTask(ejercicio)}
    </Card>
  );
}

function renderTask(ejercicio: LiteraryExercise) {
  switch (ejercicio.tipo) {
    case "lectura_comprension":
    case "analisis_literario":
      return <Reading ejercicio={ejercicio} />;
    case "opcion_multiple":
      return <GrammarChoice ejercicio={ejercicio} />;
    case "relacionar":
      return <Expressions ejercicio={ejercicio} />;
    case "expresion_escrita":
      return <Essay ejercicio={ejercicio} />;
  }
}

function Reading({ ejercicio }: { ejercicio: OfKind<"lectura_comprension" | "analisis_literario"> }) {
  const { tipo, texto, autor, preguntas } = ejercicio;
  return (
    <>
      {autor ? <Text style={styles.author}>{autor}</Text> : null}
      <TaughtText style={[styles.passage, tipo === "analisis_literario" && styles.poem]}>{`"${texto}"`}</TaughtText>
      {preguntas.map((question) => (
        <Question key={question.pregunta} {...question} />
      ))}
    </>
  );
}

function Question({ pregunta, opciones, respuesta_correcta }: TextQuestion) {
  const [answer, setAnswer] = useState<string>();
  const right = answer === undefined ? undefined : answer === respuesta_correcta;
  return (
    <View style={styles.group}>
      <Text style={styles.question}>{pregunta}</Text>
      {opciones.map((option) => (
        <AnswerOption key={option} text={option} onPress={() => setAnswer(option)} />
      ))}
      <Verdict right={right} text={right ? `¡Correcto! ${answer}.` : `Incorrecto: «${answer}». Inténtalo de nuevo.`} />
    </View>
  );
}

function GrammarChoice({ ejercicio: { enunciado, opciones, explicacion } }: { ejercicio: OfKind<"opcion_multiple"> }) {
  const [verdict, setVerdict] = useState<Judgement>();

  function verificarRespuesta({ esCorrecta }: { esCorrecta: boolean }) {
    const texto = esCorrecta
      ? `¡Correcto! ${explicacion ?? ""}`
      : `Incorrecto. ${explicacion ?? "Inténtalo de nuevo."}`;
    setVerdict({ texto, esCorrecto: esCorrecta });
  }

  return (
    <>
      <Text style={styles.question}>{enunciado}</Text>
      {opciones.map((option) => (
        <AnswerOption key={option.texto} text={option.texto} onPress={() => verificarRespuesta(option)} />
      ))}
      <Verdict right={verdict?.esCorrecto} text={verdict?.texto} />
    </>
  );
}

/** The pairs are there to be read: the button only praises. */
function Expressions({ ejercicio: { enunciado, pares } }: { ejercicio: OfKind<"relacionar"> }) {
  const [read, setRead] = useState(false);
  return (
    <>
      <Text style={styles.question}>{enunciado}</Text>
      {pares.map(({ izquierda, derecha }) => (
        <Text key={izquierda} style={styles.text}>
          <TaughtText style={styles.term}>{izquierda}</TaughtText>
          {` → ${derecha}`}
        </Text>
      ))}
      <ActionButton text="Verificar respuestas" onPress={() => setRead(true)} />
      <Verdict right={read || undefined} text="¡Perfecto! Has relacionado correctamente las expresiones." />
    </>
  );
}

function Essay({ ejercicio: { titulo, consigna, palabras_clave } }: { ejercicio: OfKind<"expresion_escrita"> }) {
  const [text, setText] = useLearnerDraft("clase_LiteraturaExpresiones", "");
  return (
    <>
      <Text style={styles.text}>{consigna}</Text>
      <WritingBox
        value={text}
        onChangeText={(typed) => setText(() => typed)}
        placeholder="Escribe tu respuesta aquí..."
        aria-label={titulo}
        style={styles.essay}
      />
      <Text style={styles.hint}>{`Palabras clave: ${palabras_clave.join(", ")}`}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { ...TEXT.heading, fontWeight: "700", color: GREEN },
  title: { ...TEXT.large, fontWeight: "700", color: INK },
  author: { ...TEXT.body, fontStyle: "italic", textAlign: "right", color: GREY },
  passage: { ...TEXT.large, fontStyle: "italic", color: INK },
  poem: { lineHeight: 32, textAlign: "center" },
  group: { gap: 8, marginTop: 8 },
  question: { ...TEXT.large, fontWeight: "600", color: INK },
  text: { ...TEXT.large, color: INK },
  term: { fontWeight: "700" },
  // Eight lines.
  essay: { minHeight: 224 },
  hint: { ...TEXT.small, fontStyle: "italic", color: GREY },
});
