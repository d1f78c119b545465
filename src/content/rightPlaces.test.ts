import { readdirSync } from "node:fs";
import { join } from "node:path";

import { layOut } from "@/engines/exercises/prepare";
import { shuffleDeterministic } from "@/engines/exercises/shuffle";
import type { Ejercicio } from "@/engines/exercises/types";

const isList = (value: unknown): value is Ejercicio[] =>
  Array.isArray(value) && value.some((item) => item?.tipo === "opcion_multiple" && Array.isArray(item.opciones));

/** Every list of exercises inside a value; a unit of A1 writes its own for each language. */
function listsIn(value: unknown, name: string): [string, Ejercicio[]][] {
  if (isList(value)) return [[name, value]];
  if (typeof value === "function" && name.endsWith(".exercises"))
    return ["ar", "fr", "en"].map((lang) => [`${name} ${lang}`, value(lang)]);
  if (!value || typeof value !== "object") return [];
  return Object.entries(value).flatMap(([key, inner]) => listsIn(inner, `${name}.${key}`));
}

const lists = readdirSync(__dirname, { recursive: true, encoding: "utf8" })
  .filter((file) => /\.ts$/.test(file) && !/\.test\.ts$/.test(file))
  .flatMap((file) => listsIn(jest.requireActual(join(__dirname, file)), file));

test("whoever always taps the same place is right three times in a row at most", () => {
  expect(lists.length).toBeGreaterThan(60);
  const places = lists.map(([name, exercises]) => {
    const choices = layOut(exercises, shuffleDeterministic).filter(({ options }) => options.length > 0);
    return [name, choices.map(({ rightOption }) => rightOption).join("")];
  });
  expect(places.filter(([, row]) => /(.)\1{3}/.test(row))).toEqual([]);
});
