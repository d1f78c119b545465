import type { PreguntaExamen, PreguntaExamenConId } from "@/engines/exams/types";

import { PREGUNTAS_EXAMEN_A1, PREGUNTAS_RELACIONAR_A1, TEMAS_EXAMEN_A1 } from "./a1";
import { PREGUNTAS_EXAMEN_A2, TEMAS_EXAMEN_A2 } from "./a2";
import { oralTexts } from "./oralTexts";

type Question = PreguntaExamen | PreguntaExamenConId;

const A1 = [...PREGUNTAS_EXAMEN_A1, ...PREGUNTAS_RELACIONAR_A1];

/** Every bank with its size and the lengths that fit on a small phone. List a new bank here. */
const BANKS: [level: string, bank: Question[], size: number, maxQuestion: number, maxOption: number][] = [
  ["A1", A1, 139, 78, 49],
  ["A2", PREGUNTAS_EXAMEN_A2, 85, 87, 49],
];

/** As the exams compare an answer with an option. */
const compared = (text: string) => text.trim().toLowerCase().normalize("NFC");
const repeated = (texts: string[]) =>
  texts.filter((text, i) => texts.map(compared).indexOf(compared(text)) !== i);
const kind = (question: Question) => ("tipo" in question ? question.tipo : undefined);
const sizes = (topics: Record<string, Question[]>) => Object.values(topics).map((t) => t.length);

describe.each(BANKS)("exam bank %s", (_level, bank, size, maxQuestion, maxOption) => {
  const choices = bank.filter((question) => !kind(question));

  it("has all its questions, each once", () => {
    expect(bank).toHaveLength(size);
    expect(repeated(bank.map(({ pregunta }) => pregunta))).toEqual([]);
  });

  it("offers four different options, exactly one of them the answer", () => {
    const faulty = choices.filter(
      ({ opciones, respuestaCorrecta }) =>
        opciones.length !== 4 ||
        repeated(opciones).length > 0 ||
        opciones.filter((o) => compared(o) === compared(respuestaCorrecta)).length !== 1,
    );
    expect(faulty).toEqual([]);
  });

  it("keeps texts short and clean", () => {
    const tooLong = choices.filter(
      ({ pregunta, opciones }) =>
        pregunta.length < 13 ||
        pregunta.length > maxQuestion ||
        opciones.some((option) => option.length > maxOption),
    );
    expect(tooLong).toEqual([]);
    const texts = bank.flatMap(({ pregunta, opciones }) => [pregunta, ...opciones]);
    expect(texts.filter((t) => !t || t !== t.trim().normalize("NFC") || / {2}/.test(t))).toEqual([]);
  });

  it("opens every question and exclamation that it closes", () => {
    const count = (text: string, mark: string) => text.split(mark).length;
    const texts = bank.flatMap(({ pregunta, opciones }) => [pregunta, ...opciones]);
    expect(
      texts.filter((t) => count(t, "¿") !== count(t, "?") || count(t, "¡") !== count(t, "!")),
    ).toEqual([]);
  });
});

describe("places in the banks", () => {
  it("A1 has its topics, ordering and matching questions in their places", () => {
    expect(sizes(TEMAS_EXAMEN_A1)).toEqual([8, 8, 8, 8, 8, 8, 7, 9, 9, 9, 5, 5, 6, 2, 29]);
    const places = (wanted: string) =>
      A1.flatMap((question, i) => (kind(question) === wanted ? [i] : []));
    expect(places("ordenar")).toEqual([98, 99]);
    expect(places("relacionar")).toEqual([129, 130, 131, 132, 133, 134, 135, 136, 137, 138]);
  });

  it("A2 has its topics in their places", () => {
    expect(sizes(TEMAS_EXAMEN_A2)).toEqual([11, 10, 8, 8, 8, 8, 8, 8, 8, 8]);
  });
});

describe("ordering and matching questions", () => {
  it("order different items and give time for it", () => {
    const ordering = A1.filter(({ tipo }) => tipo === "ordenar");
    expect(ordering.map(({ ordenCorrecto }) => ordenCorrecto?.length)).toEqual([12, 7]);
    for (const { opciones, ordenCorrecto, tiempoSegundos } of ordering) {
      expect(ordenCorrecto).toEqual(opciones);
      expect(repeated(opciones)).toEqual([]);
      expect(tiempoSegundos).toBe(30);
    }
  });

  it("pair texts that occur only once in their column", () => {
    const pairs = PREGUNTAS_RELACIONAR_A1.map(({ pares = [] }) => pares);
    expect(pairs.map((pares) => pares.length)).toEqual([5, 6, 6, 6, 7, 6, 6, 5, 5, 6]);
    for (const pares of pairs) {
      expect(repeated(pares.map(({ izquierda }) => izquierda))).toEqual([]);
      expect(repeated(pares.map(({ derecha }) => derecha))).toEqual([]);
    }
  });
});

describe("reading texts", () => {
  const wordRange = { A1: [2, 4], A2: [8, 14], B1: [18, 21], B2: [13, 15] } as const;

  it.each(["A1", "A2"] as const)("%s has five of the right length", (level) => {
    const words = oralTexts[level].map((text) => text.split(" ").length);
    expect(words).toHaveLength(5);
    expect(Math.min(...words)).toBeGreaterThanOrEqual(wordRange[level][0]);
    expect(Math.max(...words)).toBeLessThanOrEqual(wordRange[level][1]);
  });
});
