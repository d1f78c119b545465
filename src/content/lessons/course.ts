import type { Href } from "expo-router";

/** The units of a level, and where they live. The app's start reads this list, so it holds none of their texts. */
export type Course = {
  level: "A1" | "A2";
  units: number[];
  hub: Href;
  unit: (number: number) => Href;
  exam: Href;
};

export const A1: Course = {
  level: "A1",
  units: [1, 2, 3, 4, 5, 6, 7],
  hub: "/(tabs)/A1_Acceso",
  unit: (number) => `/A1_Acceso/clases/Unidad${number}` as Href,
  exam: "/A1_Acceso/clases/ExamenFinal" as Href,
};

export const A2: Course = {
  level: "A2",
  units: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
  hub: "/(tabs)/A2_Plataforma",
  unit: (number) => `/A2_Plataforma/clases/Unidad${number}` as Href,
  exam: "/A2_Plataforma/clases/ExamenFinal" as Href,
};

export const isLast = ({ units }: Course, number: number) => number === units.at(-1);
