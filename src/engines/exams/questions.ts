import type { Par } from "@/engines/exercises/types";

import type { PreguntaExamen, PreguntaExamenConId } from "./types";

/** What a device remembers a question by: its place in the bank, or its id. */
export type QuestionKey = number | string;

type Common = { key: QuestionKey; text: string; topic?: string; seconds: number };

/** `right` is the place of the right option as shown; -1 when there is none. */
export type ChoiceQuestion = Common & { kind: "choice"; options: string[]; right: number };
export type OrderQuestion = Common & { kind: "order"; start: string[]; solution: string[] };
export type MatchQuestion = Common & { kind: "match"; left: string[]; right: string[]; pairs: Par[] };

/** A question as it is asked, with everything in the order in which it is shown. */
export type Question = ChoiceQuestion | OrderQuestion | MatchQuestion;

/** Left place to right place. */
export type Matches = Record<number, number>;

/** The chosen place, the present order of the items, or the matches; nothing before the learner answers. */
export type Answer = number | string[] | Matches | undefined;

type Shuffle = <T>(list: readonly T[]) => T[];

const SECONDS_PER_QUESTION = 15;
const SECONDS_PER_MATCHING = 30;

const normalizeAnswer = (text: string) => text.trim().toLowerCase().normalize("NFC").replace(/\s+/g, " ");

/** Accents count: an option that differs from the right one by an accent alone is wrong. */
export function choiceQuestion(
  key: QuestionKey,
  record: Pick<PreguntaExamenConId, "pregunta" | "opciones" | "respuestaCorrecta"> & {
    unidad?: string;
    tiempoSegundos?: number;
  },
  shuffle: Shuffle,
): ChoiceQuestion {
  const options = shuffle(record.opciones);
  const answer = normalizeAnswer(record.respuestaCorrecta);
  return {
    kind: "choice",
    key,
    text: record.pregunta,
    topic: record.unidad,
    seconds: record.tiempoSegundos ?? SECONDS_PER_QUESTION,
    options,
    right: options.findIndex((option) => normalizeAnswer(option) === answer),
  };
}

export function orderQuestion(key: QuestionKey, record: PreguntaExamen, shuffle: Shuffle): OrderQuestion {
  const solution = record.ordenCorrecto ?? [];
  return {
    kind: "order",
    key,
    text: record.pregunta,
    seconds: record.tiempoSegundos ?? SECONDS_PER_QUESTION,
    start: shuffle(solution),
    solution,
  };
}

export function matchQuestion(
  key: QuestionKey,
  record: PreguntaExamen,
  shuffleLeft: Shuffle,
  shuffleRight: Shuffle,
): MatchQuestion {
  const pairs = record.pares ?? [];
  return {
    kind: "match",
    key,
    text: record.pregunta,
    seconds: record.tiempoSegundos ?? SECONDS_PER_MATCHING,
    left: shuffleLeft(pairs.map(({ izquierda }) => izquierda)),
    right: shuffleRight(pairs.map(({ derecha }) => derecha)),
    pairs,
  };
}

export const isOrdering = (record: PreguntaExamen) => record.tipo === "ordenar" && Boolean(record.ordenCorrecto);
export const isMatching = (record: PreguntaExamen) => record.tipo === "relacionar" && Boolean(record.pares);

export const isTruePair = ({ left, right, pairs }: MatchQuestion, leftPlace: number, rightPlace: number) =>
  pairs.some(({ izquierda, derecha }) => izquierda === left[leftPlace] && derecha === right[rightPlace]);

export const isFullyMatched = ({ left }: MatchQuestion, matches: Matches) => left.every((_, place) => place in matches);

export function isRight(question: Question, answer: Answer): boolean {
  switch (question.kind) {
    case "choice":
      return question.right >= 0 && answer === question.right;
    case "order": {
      const order = (answer ?? question.start) as string[];
      return (
        order.length === question.solution.length && order.every((item, place) => item === question.solution[place])
      );
    }
    case "match": {
      const matches = (answer ?? {}) as Matches;
      return (
        isFullyMatched(question, matches) &&
        Object.entries(matches).every(([left, right]) => isTruePair(question, Number(left), right))
      );
    }
  }
}
