import { PREGUNTAS_EXAMEN_A2 } from "@/content/exams/a2";
import { oralTexts } from "@/content/exams/oralTexts";
import { choiceQuestion } from "@/engines/exams/questions";
import { selectChoices } from "@/engines/exams/selection";
import { shuffleRandom } from "@/engines/exercises/shuffle";
import { EXAM_LOOKS } from "@/engines/speech/looks";

import type { Exam } from "../exam";
import { examMemory } from "../memory";
import { BLACK_GROUND, everyWordHeard, oralStatus, scoreText, seventyPercent } from "./shared";

const LIGHT_BLUE: [string, string] = ["#1976d2", "#42a5f5"];

export const examA2: Exam = {
  level: "A2",
  hub: "/(tabs)/A2_Plataforma",
  passMark: seventyPercent,
  memory: examMemory("A2", (used) => selectChoices(PREGUNTAS_EXAMEN_A2, used), "índices"),
  withoutMemory: (previous) => {
    if (!previous) return selectChoices(PREGUNTAS_EXAMEN_A2, []);
    const keys = previous.keys as number[];
    const questions = keys.map((key) => choiceQuestion(key, PREGUNTAS_EXAMEN_A2[key], shuffleRandom));
    return { keys, questions: shuffleRandom(questions) };
  },
  pause: () => null,
  leavingApp: "cancel",
  oral: {
    ...everyWordHeard,
    level: "A2",
    texts: oralTexts.A2,
    look: EXAM_LOOKS.A2,
    header: () => "Examen Oral A2 (3 de 5 al 100%)",
    waitsForRecord: false,
    button: "Examen Oral (Reconocimiento Web)",
    pending: {
      title: "Examen oral pendiente",
      message: "Primero completa el examen oral (3 de 5 lecturas al 100%).",
    },
  },
  intro: {
    title: "Examen Final A2",
    lines: (status) => [
      "15 segundos por pregunta",
      "30 preguntas aleatorias del banco",
      `Para superar: pasar el examen oral (3 de 5 lecturas al 100%) y mínimo 70% en el test (${status.passMark} de ${status.total} aciertos).`,
      oralStatus(status),
    ],
  },
  test: {
    colors: LIGHT_BLUE,
    hidesRightOption: true,
    turningClock: true,
    position: (place, total) => `Pregunta ${place} de ${total}`,
  },
  result: {
    colors: { passed: BLACK_GROUND, failed: LIGHT_BLUE },
    title: ({ passed, score, total }) =>
      passed ? "¡Felicidades!" : `Has respondido correctamente ${score} de ${total} preguntas.`,
    lines: (outcome) => (outcome.passed ? ["Has superado el examen A2 de la Solvaria", scoreText(outcome)] : []),
    countsOnly: true,
    diploma: () => "Obtener diploma A2",
    buttons: ({ passed }, { renew, resetAll, open }) =>
      passed
        ? [{ text: "Menú Principal", onPress: open("/(tabs)/SchoolScreen") }]
        : [
            { text: "Reintentar", onPress: renew },
            { text: "Reiniciar Todo", danger: true, onPress: resetAll },
          ],
  },
  alerts: {
    passed: (outcome) => ({
      title: "¡Felicidades! 🎉",
      message: `Has aprobado el examen A2 con ${scoreText(outcome)}.`,
    }),
  },
};
