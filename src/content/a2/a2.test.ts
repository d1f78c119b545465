import { ADVERTS_AND_LEAFLETS, MENUS_AND_TIMETABLES } from "./readingQuizzes";
import { spokenBody } from "./spoken";
import type { CardUnitContent, SectionUnitContent } from "./types";
import { A2 } from "../lessons/course";
import { unitTexts } from "../lessons/unitTexts";
import { A2_WRITING_TOPICS } from "../practice/writingTopics";

const units = unitTexts<CardUnitContent | SectionUnitContent>(A2);
const everything = { units, ADVERTS_AND_LEAFLETS, MENUS_AND_TIMETABLES, A2_WRITING_TOPICS };
const ARABIC = /\p{Script=Arabic}/u;

/** All texts, each with the path of fields that leads to it. */
function texts(value: unknown, path = ""): [string, string][] {
  if (typeof value === "string") return [[path, value]];
  if (!value || typeof value !== "object") return [];
  return Object.entries(value).flatMap(([key, inner]) => texts(inner, `${path}.${key}`));
}

const allTexts = texts(everything);
const faulty = (isFault: (text: string, path: string) => boolean) =>
  allTexts.filter(([path, text]) => isFault(text, path)).map(([path, text]) => `${path}: ${text}`);

test("each language stands in its own field", () => {
  expect(faulty((text) => text.trim() !== text || text === "")).toEqual([]);
  expect(faulty((text, path) => path.endsWith(".ar") && !ARABIC.test(text.match(/\p{L}/u)?.[0] ?? ""))).toEqual([]);
  expect(faulty((text, path) => /\.(es|en|gloss|note|meaning|lead)$/.test(path) && ARABIC.test(text))).toEqual([]);
});

test("an Arabic line has no number with gaps, and closes as the Spanish one does", () => {
  expect(faulty((text, path) => path.endsWith(".ar") && /\d[ -]\d/.test(text))).toEqual([]);
  const rows = allTexts.filter(([path]) => path.endsWith(".es"));
  const arabic = new Map(allTexts.filter(([path]) => path.endsWith(".ar")));
  const kind = (text = "") => (/[?؟]$/.test(text) ? "question" : text.endsWith(".") ? "sentence" : "words");
  const different = rows.filter(([path, es]) => kind(es) !== kind(arabic.get(path.replace(/es$/, "ar"))));
  expect(different).toEqual([]);
});

test("words of Spain", () => {
  const elsewhere = /\b(celular|computadora|departamento|jugo|manejar|carro|boleto|ingresar?|puntaje|regresar)\b/i;
  expect(faulty((text) => elsewhere.test(text))).toEqual([]);
});

test.each(units.map((unit) => [unit.number, unit.ejercicios] as const))("exercises of unit %i", (number, exercises) => {
  expect(exercises.length).toBeGreaterThan(0);
  for (const { enunciado, opciones, respuesta_correcta: right, pares, explicacion } of exercises) {
    if (opciones) {
      expect([enunciado, new Set(opciones).size]).toEqual([enunciado, 4]);
      expect(opciones).toContain(right);
      if (number > 3) expect(explicacion).toBeTruthy();
    }
    if (pares) {
      const sides = pares.flatMap(({ izquierda, derecha }) => [izquierda, derecha]);
      expect(new Set(sides).size).toBe(sides.length);
      expect(sides).not.toContain("");
    }
  }
});

test("a voice reads no brackets, strokes or signs", () => {
  const spoken = units.flatMap((unit) =>
    "sections" in unit ? unit.sections.map((section) => spokenBody(section) ?? "") : [],
  );
  expect(spoken.filter((text) => /[()/=•€—+]|\.\.|:[^ ]/.test(text))).toEqual([]);
});

test("reading quizzes: four options each, the right one among them, not always at the same place", () => {
  for (const quiz of [ADVERTS_AND_LEAFLETS, MENUS_AND_TIMETABLES]) {
    expect(new Set(quiz.map(({ correct }) => correct)).size).toBeGreaterThan(1);
    for (const { options, correct } of quiz) {
      expect(new Set(options.map(({ es }) => es)).size).toBe(4);
      expect(options[correct]).toBeTruthy();
    }
  }
});
