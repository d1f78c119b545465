import CloudSun from "icons/cloud-sun";
import Heart from "icons/heart";
import House from "icons/house";
import MapPin from "icons/map-pin";
import Smile from "icons/face-slightly-smiling";
import User from "icons/user";
import Users from "icons/users";
import type { Href } from "expo-router";

import * as u1 from "@/content/a1/unidad1";
import * as u2 from "@/content/a1/unidad2";
import * as u3 from "@/content/a1/unidad3";
import * as u4 from "@/content/a1/unidad4";
import * as u5 from "@/content/a1/unidad5";
import * as u6 from "@/content/a1/unidad6";
import * as u7 from "@/content/a1/unidad7";

import type { A1Unit } from "./unit/types";
import { A1_HUB } from "./unit/useUnitFinish";

const before = (mark: string) => (es: string) => es.split(mark)[0].trim() || es;
const unitRoute = (unit: number): Href => `/A1_Acceso/clases/Unidad${unit}`;

/** Both alerts of the units in the middle of the course lead to the next one. */
const leadsTo = (unit: number, text: A1Unit["finished"]["text"]) => {
  const next = { text, to: unitRoute(unit) };
  return { finished: next, again: next };
};

export const unidad1 = {
  number: 1,
  icon: User,
  titleEs: "Lección 1: Presentaciones y Saludos",
  phrasesTitleEs: "Frases Útiles para Presentarse",
  meta: u1.unidad1Meta,
  sections: u1.unidad1Sections,
  phrases: u1.unidad1Phrases,
  vocab: u1.unidad1Vocab,
  dialogs: [u1.unidad1Dialog],
  grammar: u1.unidad1GrammarBlocks,
  written: u1.unidad1Written,
  spoken: { vocab: before("...") },
  alerts: u1.unidad1Alerts,
  finished: { text: u1.unidad1Alerts.activate, to: A1_HUB },
  again: { text: u1.unidad1Alerts.index, to: A1_HUB },
  completed: {
    title: u1.unidad1Alerts.completeTitle,
    body: u1.unidad1Alerts.completeBody,
    button: u1.unidad1Alerts.index,
  },
  buildExercises: u1.buildUnidad1Ejercicios,
} satisfies A1Unit & { completed: object };

export const unidad2: A1Unit = {
  number: 2,
  icon: Users,
  titleEs: "Lección 2: Mi Familia",
  subtitleEs: "Aprende a hablar sobre tu familia en español",
  phrasesTitleEs: "Frases Útiles sobre la Familia",
  meta: u2.unidad2Meta,
  sections: u2.unidad2Sections,
  phrases: u2.unidad2Phrases,
  vocab: u2.unidad2Vocab,
  dialogs: [u2.unidad2Dialog1, u2.unidad2Dialog2],
  grammar: u2.unidad2GrammarBlocks,
  written: u2.unidad2Written,
  alerts: u2.unidad2Alerts,
  ...leadsTo(3, u2.unidad2Alerts.nextLesson),
  buildExercises: u2.buildUnidad2Ejercicios,
};

export const unidad3: A1Unit = {
  number: 3,
  icon: House,
  titleEs: "Lección 3: Mi Casa",
  subtitleEs: "Aprende a hablar sobre tu casa en español",
  phrasesTitleEs: "Frases Útiles sobre la Casa",
  meta: u3.unidad3Meta,
  sections: u3.unidad3Sections,
  phrases: u3.unidad3Phrases,
  vocab: u3.unidad3Vocab,
  dialogs: [u3.unidad3Dialog1, u3.unidad3Dialog2],
  grammar: u3.unidad3GrammarBlocks,
  written: u3.unidad3Written,
  alerts: u3.unidad3Alerts,
  ...leadsTo(4, u3.unidad3Alerts.nextLesson),
  buildExercises: u3.buildUnidad3Ejercicios,
};

export const unidad4: A1Unit = {
  number: 4,
  icon: Smile,
  titleEs: "Lección 4: Tiempo Libre y Comidas",
  subtitleEs: "Aprende a hablar sobre tus pasatiempos y comidas favoritas",
  phrasesTitleEs: "Frases Útiles sobre Tiempo Libre y Comidas",
  meta: u4.unidad4Meta,
  sections: u4.unidad4Sections,
  phrases: u4.unidad4Phrases,
  vocab: u4.unidad4Vocab,
  dialogs: [u4.unidad4Dialog1],
  grammar: u4.unidad4GrammarBlocks,
  spoken: { phrases: (es) => es.replace("...", "") },
  alerts: u4.unidad4Alerts,
  ...leadsTo(5, u4.unidad4Alerts.nextLesson),
  buildExercises: u4.buildUnidad4Ejercicios,
};

export const unidad5: A1Unit = {
  number: 5,
  icon: MapPin,
  titleEs: "Lección 5: La Ciudad y Direcciones",
  subtitleEs: "Aprende a pedir y dar direcciones en la ciudad",
  phrasesTitleEs: "Frases Útiles sobre Direcciones",
  meta: u5.unidad5Meta,
  sections: u5.unidad5Sections,
  phrases: u5.unidad5Phrases,
  vocab: u5.unidad5Vocab,
  dialogs: [u5.unidad5Dialog1],
  grammar: u5.unidad5GrammarBlocks,
  alerts: u5.unidad5Alerts,
  ...leadsTo(6, u5.unidad5Alerts.nextLesson),
  buildExercises: u5.buildUnidad5Ejercicios,
};

export const unidad6: A1Unit = {
  number: 6,
  icon: Heart,
  titleEs: "Lección 6: Emociones y Salud",
  subtitleEs: "Aprende a expresar emociones y hablar sobre tu salud",
  phrasesTitleEs: "Frases Útiles sobre Emociones y Salud",
  meta: u6.unidad6Meta,
  sections: u6.unidad6Sections,
  phrases: u6.unidad6Phrases,
  vocab: u6.unidad6Vocab,
  dialogs: [u6.unidad6Dialog1],
  grammar: u6.unidad6GrammarBlocks,
  written: u6.unidad6Written,
  spoken: { written: before(" / ") },
  alerts: u6.unidad6Alerts,
  ...leadsTo(7, u6.unidad6Alerts.nextLesson),
  buildExercises: u6.buildUnidad6Ejercicios,
};

export const unidad7: A1Unit = {
  number: 7,
  icon: CloudSun,
  titleEs: "Lección 7: El Clima y las Estaciones",
  subtitleEs: "Aprende a hablar sobre el clima y las estaciones del año",
  phrasesTitleEs: "Frases Útiles sobre el Clima y las Estaciones",
  meta: u7.unidad7Meta,
  sections: u7.unidad7Sections,
  phrases: u7.unidad7Phrases,
  vocab: u7.unidad7Vocab,
  dialogs: [u7.unidad7Dialog1],
  grammar: u7.unidad7GrammarBlocks,
  written: u7.unidad7Written,
  spoken: { written: before(" / ") },
  alerts: u7.unidad7Alerts,
  finished: { text: u7.unidad7Alerts.finalExam, to: "/A1_Acceso/clases/ExamenFinal" },
  again: { text: u7.unidad7Alerts.index, to: A1_HUB },
  buildExercises: u7.buildUnidad7Ejercicios,
};
