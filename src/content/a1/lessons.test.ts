import type { DialogStep } from "@/engines/dialogues/types";

import { UNIT_ROBOT_DIALOGS_RAW } from "./robotDialogs";
import { alertsOf } from "../lessons/alerts";
import { A1 } from "../lessons/course";
import type { Unit } from "../lessons/unit";
import { unitTexts } from "../lessons/unitTexts";

const languages = ["ar", "fr", "en"] as const;

const repeated = (texts: string[]) => texts.filter((text, i) => texts.indexOf(text) !== i);

const textsIn = (data: unknown): string[] => {
  if (typeof data === "string") return [data];
  return data && typeof data === "object" ? Object.values(data).flatMap(textsIn) : [];
};

const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "");

const passes = ({ expected, minMatches = 1 }: DialogStep, answer: string) =>
  expected.filter((keyword) => plain(answer).includes(plain(keyword))).length >= minMatches;

describe.each(unitTexts<Unit>(A1).map((unit) => [unit.number, unit] as const))("A1 unit %i", (number, unit) => {
  const { phrases, vocab, dialogs, grammar, written = [] } = unit;

  it("has no Spanish text twice in a table", () => {
    const tables = [phrases, vocab, written, ...dialogs, ...grammar.map((block) => block.examples)];
    for (const table of tables) expect(repeated(table.map((row) => row.es))).toEqual([]);
  });

  it("leaves no text empty and punctuates each language in its own way", () => {
    const texts = textsIn(unit);
    expect(texts.filter((text) => !text.trim())).toEqual([]);
    expect(texts.filter((text) => /[\u0621-\u064a][?,;]/.test(text))).toEqual([]);

    const rows = [...phrases, ...vocab, ...written, ...dialogs.flat(), ...grammar.flatMap((b) => b.examples)];
    const french = rows.map((row) => row.fr);
    expect(french.filter((text) => /[^\s][?!:;]|'/.test(text))).toEqual([]);
  });

  it("lets two speakers take turns", () => {
    for (const lines of dialogs) {
      expect(new Set(lines.map((line) => line.person.es)).size).toBe(2);
      lines.slice(1).forEach((line, i) => expect(line.person).not.toBe(lines[i].person));
    }
  });

  it.each(languages)("asks answerable exercises in %s", (lang) => {
    unit.exercises(lang).forEach((exercise) => {
      expect(textsIn(exercise).filter((text) => !text.trim())).toEqual([]);
      if (exercise.opciones) {
        expect(new Set(exercise.opciones).size).toBe(4);
        expect(exercise.opciones[exercise.respuestaCorrecta!]).toBeTruthy();
      }
      // A word may be the same in both languages: "hospital" in English, "triste" in French.
      const pairs = exercise.pares ?? [];
      expect(repeated(pairs.flatMap(({ izquierda, derecha }) => [...new Set([izquierda, derecha])]))).toEqual([]);
    });
  });

  it("has a robot dialogue whose model answers pass", () => {
    const dialog = UNIT_ROBOT_DIALOGS_RAW[number - 1];
    expect(dialog.steps.length).toBeGreaterThan(0);
    for (const step of dialog.steps) expect(passes(step, step.userPrompt)).toBe(true);
  });

  it("is the unit that its number says, and leads on", () => {
    expect(unit.title.es).toMatch(`Lección ${number}: `);
    expect(alertsOf(unit).finished.to).not.toMatch(`Unidad${number}`);
  });
});

it.each([
  [1, "despedida", "Mucho gusto. Hasta mañana."],
  [2, "familia", "Tengo una hermana."],
  [2, "padres", "Se llaman Ali y Nadia."],
  [3, "ubicacion", "En el salón."],
  [3, "dormir", "Duermo en el salón."],
  [3, "descripcion", "Mi casa es grande."],
  [4, "cocinar", "No, no me gusta."],
  [5, "estacion", "¿Cómo llego a la estación?"],
  [6, "dolor", "Me duelen los pies."],
  [6, "medicina", "Necesito un medicamento."],
  [7, "hoy", "Hoy hace frío."],
  [7, "estacion", "Mi favorita es la primavera."],
])("the robot of unit %i accepts another good answer in %s", (unit, id, answer) => {
  const step = UNIT_ROBOT_DIALOGS_RAW[unit - 1].steps.find((each) => each.id === id);
  expect(step && passes(step, answer)).toBe(true);
});
