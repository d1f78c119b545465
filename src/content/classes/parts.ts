import type { Ejercicio } from "@/engines/exercises/types";

import type { Translated } from "../translated";
import type { ClassCard } from "./types";

type Options = [string, string, string, string];
type Place = 1 | 2 | 3 | 4;
type Pair = [left: string, right: string];

const toPares = (pairs: Pair[]) => pairs.map(([izquierda, derecha]) => ({ izquierda, derecha }));

/** `right` is the place of the right option as written, from 1. The learner sees the options in another order. */
export const choice = (enunciado: string, opciones: Options, right: Place): Ejercicio => ({
  tipo: "opcion_multiple",
  enunciado,
  opciones,
  respuesta_correcta: opciones[right - 1],
});

type Explanation = { es: string; ar?: string };

/** As `choice`, with the answer kept by its place, and room for explanations. */
export const choiceByPlace = (pregunta: string, opciones: Options, right: Place, why?: Explanation): Ejercicio => ({
  tipo: "opcion_multiple",
  pregunta,
  opciones,
  respuestaCorrecta: right - 1,
  ...(why && { explicacion: why.es, ...(why.ar && { explicacionAr: why.ar }) }),
});

/** Two columns to join. */
export const matching = (enunciado: string, pairs: Pair[]): Ejercicio => ({
  tipo: "relacionar",
  enunciado,
  pares: toPares(pairs),
});

/** One heap of words in which the learner finds the pairs. */
export const wordPairs = (titulo: string, pairs: Pair[]): Ejercicio => ({
  tipo: "vocabulario",
  titulo,
  pares: toPares(pairs),
});

/** Any answer counts. */
export const reflection = (titulo: string): Ejercicio => ({ tipo: "reflexion", titulo });

/**
 * `solucion` holds pieces of words, two or three of which stand in any good answer, also where it is misspelt, and
 * none in a text about something else. Without them a text can't pass.
 */
export const writing = (enunciado: string, solucion: string[]): Ejercicio => ({
  tipo: "escribir",
  enunciado,
  solucion,
});

const PRACTISE: Translated = {
  es: "Practica lo que has aprendido con estos ejercicios interactivos.",
  ar: "تدرب على ما تعلمته مع هذه التمارين التفاعلية.",
};

/** Announces the exercises; "exercises" follows it on the page. */
export const practiceCard = (line = PRACTISE, title = "✅ Ejercicios de práctica"): ClassCard => ({
  title,
  blocks: [{ kind: "text", lines: [line] }],
});

/** Holds the exercises. */
export const exerciseCard = (title = "🎯 Ejercicios Interactivos"): ClassCard => ({
  title,
  blocks: [],
  withExercises: true,
});
