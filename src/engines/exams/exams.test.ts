import {
  advance,
  chooseOption,
  confirmAnswer,
  matchItems,
  moveItem,
  prepareAttempt,
  scoreOf,
  startAttempt,
  tick,
  type Attempt,
} from "./attempt";
import { choiceQuestion, type MatchQuestion, type OrderQuestion, type Question } from "./questions";
import {
  estratificado,
  estratificadoConAntiRepeticion,
  GRAMMAR,
  selectByTopic,
  selectChoices,
  selectWithEveryKind,
  selectWithoutMemory,
} from "./selection";
import { seededShuffle } from "./shuffle";
import type { PreguntaExamen, PreguntaExamenConId } from "./types";

const digits = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

test.each([
  [0, [7, 8, 3, 2, 1, 5, 9, 4, 0, 6]],
  [1, [7, 8, 3, 2, 1, 5, 9, 4, 0, 6]],
  [42, [0, 7, 3, 5, 2, 1, 8, 9, 4, 6]],
])("seed %i gives its own order on every device", (seed, order) => {
  expect(seededShuffle(digits, seed)).toEqual(order);
});

const byPlace: PreguntaExamen[] = Array.from({ length: 139 }, (_, place) => ({
  pregunta: `¿${place}?`,
  opciones: ["sí", "no", "quizá", "nunca"],
  respuestaCorrecta: "sí",
}));

const byTopic = (topics: number, perTopic: number, grammar: number): PreguntaExamenConId[] =>
  [...Array.from({ length: topics }, (_, topic) => `Tema ${topic}`), GRAMMAR].flatMap((unidad) =>
    Array.from({ length: unidad === GRAMMAR ? grammar : perTopic }, (_, n) => ({
      id: `${unidad}_${n}`,
      unidad,
      pregunta: `¿${unidad} ${n}?`,
      opciones: ["sí", "no", "quizá", "nunca"],
      respuestaCorrecta: "sí",
    })),
  );

describe("the attempt after a failed one brings other questions", () => {
  const b1 = byTopic(21, 2, 45);
  const b2 = byTopic(10, 9, 25);
  test.each([
    ["every kind", (used: (string | number)[]) => selectWithEveryKind(byPlace, used)],
    ["choices", (used: (string | number)[]) => selectChoices(byPlace.slice(0, 85), used)],
    ["B1 mix", (used: (string | number)[]) => selectByTopic(b1, used, { perTopic: 1, grammarQuota: 10 })],
    ["B2 mix", (used: (string | number)[]) => selectByTopic(b2, used, { perTopic: 2, grammarQuota: 12 })],
  ])("%s", (_, select) => {
    const first = select([]);
    const second = select(first.keys);
    expect(new Set([...first.keys, ...second.keys]).size).toBe(60);
    expect(second.questions.map(({ key }) => key).sort()).toEqual([...second.keys].sort());
    expect(
      second.questions.every((question) => question.kind === "choice" && question.options[question.right] === "sí"),
    ).toBe(true);
  });

  test("a bank with too few others is used whole", () => {
    const { keys, exhausted } = selectWithEveryKind(byPlace, byPlace.map((_, place) => place).slice(0, 110));
    expect(keys).toHaveLength(30);
    expect(exhausted).toBe(true);
  });
});

test.each([
  ["B1", byTopic(21, 2, 45), { perTopic: 1, grammarQuota: 10 }, 1, 9],
  ["B2", byTopic(10, 9, 25), { perTopic: 2, grammarQuota: 12 }, 2, 10],
])("%s asks of every topic, then grammar", (_, bank, mix, perTopic, grammar) => {
  const counts = new Map<string, number>();
  for (const { unidad } of estratificado(bank, 30, mix)) counts.set(unidad, (counts.get(unidad) ?? 0) + 1);
  expect(counts.get(GRAMMAR)).toBe(grammar);
  counts.delete(GRAMMAR);
  expect([...counts.values()]).toEqual(Array(counts.size).fill(perTopic));
});

test("recent questions come back only where a bank has nothing else", () => {
  const bank = byTopic(10, 2, 10);
  const recent = new Set(["Tema 0_0", "Gramática_3"]);
  expect(estratificadoConAntiRepeticion(bank, 30, recent, { perTopic: 2, grammarQuota: 10 })).toHaveLength(30);
});

test("without the device's memory the same questions come in the same order", () => {
  expect(selectWithoutMemory(byPlace, 20)).toEqual(selectWithoutMemory(byPlace, 20));
});

test("only the option that matches accent for accent is right", () => {
  const record = { pregunta: "", opciones: ["esta", "está", "ésta", "este"], respuestaCorrecta: " Está " };
  expect(choiceQuestion(1, record, (list) => [...list]).right).toBe(1);
});

describe("a written test", () => {
  const choice = (key: number): Question => ({
    kind: "choice",
    key,
    text: "",
    seconds: 15,
    options: ["a", "b"],
    right: 0,
  });
  const order: OrderQuestion = {
    kind: "order",
    key: 8,
    text: "",
    seconds: 30,
    start: ["2", "1"],
    solution: ["1", "2"],
  };
  const match: MatchQuestion = {
    kind: "match",
    key: 9,
    text: "",
    seconds: 30,
    left: ["sol", "luna"],
    right: ["قمر", "شمس"],
    pairs: [
      { izquierda: "sol", derecha: "شمس" },
      { izquierda: "luna", derecha: "قمر" },
    ],
  };
  const seconds = (attempt: Attempt, count: number) =>
    Array(count)
      .fill(tick)
      .reduce((now, step) => step(now), attempt);

  test("a question without an answer is wrong when its time is over, and the next has all of its own", () => {
    const attempt = seconds(startAttempt(prepareAttempt([choice(1), order])), 15);
    expect(attempt).toMatchObject({ phase: "test", place: 1, secondsLeft: 30, hits: 0 });
    expect(scoreOf(attempt)).toBe(0);
  });

  test("a second tap changes nothing", () => {
    const once = chooseOption(startAttempt(prepareAttempt([choice(1)])), 1);
    expect(chooseOption(once, 0)).toBe(once);
  });

  test("an order left right but not confirmed counts in the score, not in the hits", () => {
    const attempt = seconds(moveItem(startAttempt(prepareAttempt([order])), 1, 0), 30);
    expect(attempt).toMatchObject({ phase: "result", hits: 0 });
    expect(scoreOf(attempt)).toBe(1);
  });

  test("a match cannot be undone, and one false pair spoils the answer", () => {
    const begun = matchItems(startAttempt(prepareAttempt([match])), 0, 0);
    expect(matchItems(begun, 0, 1)).toBe(begun);
    expect(matchItems(begun, 1, 0)).toBe(begun);
    expect(scoreOf(confirmAnswer(matchItems(begun, 1, 1)))).toBe(0);
    const right = matchItems(matchItems(startAttempt(prepareAttempt([match])), 0, 1), 1, 0);
    expect(advance(confirmAnswer(right))).toMatchObject({ phase: "result", hits: 1 });
  });
});
