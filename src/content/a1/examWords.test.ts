import { A1_VOCABULARY } from "./vocabulary";
import { PREGUNTAS_EXAMEN_A1, PREGUNTAS_RELACIONAR_A1 } from "../exams/a1";
import { A1 } from "../lessons/course";
import type { Unit } from "../lessons/unit";
import { unitTexts } from "../lessons/unitTexts";

const NAMES = ["Laura", "Sara"];

/** "Blancas" and "blanco" are one word to a learner: their endings go. "Vivimos" and "vivo" are two. */
const stem = (word: string) =>
  word
    .normalize("NFD")
    .replace(/[\u0300-\u0302]/g, "")
    .replace(/(es|s)$/, "")
    .replace(/[aeo]$/, "");

const wordsOf = (text: string) => text.toLowerCase().match(/\p{Script=Latin}+/gu) ?? [];

/** What a lesson shows in Spanish with its translation, and what its exercises train. */
function lessonTexts({ phrases, vocab, dialogs, grammar, written = [], exercises }: Unit): string[] {
  const rows = [...phrases, ...vocab, ...dialogs.flat(), ...grammar.flatMap((block) => block.examples), ...written];
  const trained = exercises("ar").flatMap(({ opciones = [], pares = [] }) => [
    ...opciones,
    ...pares.flatMap(({ izquierda, derecha }) => [izquierda, derecha]),
  ]);
  return [...rows.map((row) => row.es), ...trained];
}

it("asks in the exam only for words that the course has taught", () => {
  const taught = [
    ...unitTexts<Unit>(A1).flatMap(lessonTexts),
    ...A1_VOCABULARY.flatMap(({ words }) => words.map((row) => row.es)),
  ];
  const known = new Set([...taught, ...NAMES].flatMap(wordsOf).map(stem));

  const asked = [...PREGUNTAS_EXAMEN_A1, ...PREGUNTAS_RELACIONAR_A1].flatMap(({ pregunta, opciones, pares = [] }) => [
    pregunta,
    ...opciones,
    ...pares.map(({ izquierda }) => izquierda),
  ]);
  const unknown = new Set(asked.flatMap(wordsOf).filter((word) => !known.has(stem(word))));
  expect([...unknown]).toEqual([]);
});

it("lists each word of the vocabulary once", () => {
  const words = A1_VOCABULARY.flatMap((topic) => topic.words.map(({ es }) => es));
  expect(words.filter((word, i) => words.indexOf(word) !== i)).toEqual([]);
});
