import type { Ejercicio } from "@/engines/exercises/types";
import type { SupportLanguage } from "@/ui/supportLanguage";

import { isLast, type Course } from "./course";
import type { FullyTranslated, SupportTexts } from "../translated";
import type { UnitAlerts } from "./alerts";

export type DialogLine = FullyTranslated & { person: FullyTranslated };

/** `audio` is the Spanish sentence that is read aloud, where it is not the text itself. */
export type GrammarExample = FullyTranslated & { audio?: string };

export type GrammarBlock = { title: FullyTranslated; examples: GrammarExample[] };

export type GuideMoment = "welcome" | "dialog" | "exercises";

/** The parts of a lesson that a tour leads through; `welcome` is the top of the page. */
export type SectionId =
  "welcome" | "phrases" | "vocab" | "dialog" | "practice" | "grammar" | "written" | "exercises" | "finish";

export type TourStep = FullyTranslated & {
  sectionId: SectionId;
  /** What the learner should do now. */
  action: FullyTranslated;
};

/** Section titles that the units share. */
export const HEADINGS = {
  vocab: {
    es: "Vocabulario Clave",
    ar: "المفردات الأساسية",
    fr: "Vocabulaire essentiel",
    en: "Key vocabulary",
  },
  dialog: { es: "Ejemplo de Diálogo", ar: "مثال على حوار", fr: "Exemple de dialogue", en: "Sample dialogue" },
  dialog2: { es: "Ejemplo de Diálogo 2", ar: "مثال على حوار 2", fr: "Exemple de dialogue 2", en: "Sample dialogue 2" },
  grammar: { es: "Gramática Básica", ar: "قواعد أساسية", fr: "Grammaire de base", en: "Basic grammar" },
  written: { es: "Ejemplos escritos", ar: "أمثلة مكتوبة", fr: "Exemples écrits", en: "Written examples" },
  exercises: {
    es: "Ejercicios Interactivos",
    ar: "تمارين تفاعلية",
    fr: "Exercices interactifs",
    en: "Interactive exercises",
  },
} satisfies Record<string, FullyTranslated>;

/** A lesson. What is optional here is left out of the page where a lesson doesn't have it. */
export type Unit = {
  course: Course;
  /** From 1, in the order of the course. */
  number: number;
  title: FullyTranslated;
  subtitle?: FullyTranslated;
  headings: { phrases: FullyTranslated } & Partial<typeof HEADINGS>;
  phrases: FullyTranslated[];
  vocab: FullyTranslated[];
  dialogs: DialogLine[][];
  grammar: GrammarBlock[];
  written?: FullyTranslated[];
  /** What is read aloud of a row, where it is not the whole Spanish text. */
  spoken?: Partial<Record<"phrases" | "vocab" | "grammar" | "written", (es: string) => string>>;
  exercises: (lang: SupportLanguage) => Ejercicio[];
  /** The robot teacher stays in sight and leads from section to section. */
  tour?: TourStep[];
  /** What the robot teacher says on the way where there is no tour. */
  guide?: Record<GuideMoment, FullyTranslated>;
  /** The way to a dialogue with the robot teacher: its Spanish title, and what to say there. */
  practice?: { title: string; hint: SupportTexts };
  /** Only where they say something else than those of the other units. */
  alerts?: UnitAlerts;
};

const LAST_UNIT: FullyTranslated = {
  es: "Es la última unidad. ¡Ánimo!",
  ar: "هذه هي الوحدة الأخيرة، بالتوفيق!",
  fr: "C’est la dernière leçon, courage !",
  en: "It’s the last lesson: keep going!",
};

/** The welcome of the last unit says that it is the last. */
export function guideOf({ course, number, guide }: Unit, moment: GuideMoment): FullyTranslated | undefined {
  const text = guide?.[moment];
  if (!text || moment !== "welcome" || !isLast(course, number)) return text;
  const add = (language: keyof FullyTranslated) => `${text[language]} ${LAST_UNIT[language]}`;
  return { es: add("es"), ar: add("ar"), fr: add("fr"), en: add("en") };
}

/** The unit's own dialogue with the robot teacher. */
export const robotDialogOf = (number: number) => `unidad-${number}-robot`;

/** What is read aloud of a row: the text before a mark, or all of it when nothing stands there. */
export const before = (mark: string) => (es: string) => es.split(mark)[0].trim() || es;
