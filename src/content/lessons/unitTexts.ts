import type { Course } from "./course";

/** The texts of every unit in the list, for tests. The app loads those of one unit, by its address. */
export const unitTexts = <Unit>({ level, units }: Course): Unit[] =>
  units.map((number) => {
    const name = `unidad${number}`;
    return jest.requireActual<Record<string, Unit>>(`@/content/${level.toLowerCase()}/${name}`)[name];
  });
