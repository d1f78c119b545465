import { A1 } from "../lessons/course";
import type { FullyTranslated } from "../translated";

type MenuEntry = {
  id: string;
  title: FullyTranslated;
  hint?: FullyTranslated;
};

/** General practice, in the order of the A1 menu. The place of an entry is its class index. */
export const A1_COURSE_MENU: MenuEntry[] = [
  {
    id: "alfabeto",
    title: { es: "Alfabeto Español", ar: "الأبجدية الإسبانية", fr: "Alphabet espagnol", en: "Spanish alphabet" },
  },
  {
    id: "fonetica",
    title: {
      es: "Fonética y Pronunciación",
      ar: "الصوتيات والنطق",
      fr: "Phonétique et prononciation",
      en: "Phonics and pronunciation",
    },
  },
  {
    id: "frases",
    title: { es: "Componer Frases", ar: "تكوين الجمل", fr: "Composer des phrases", en: "Build sentences" },
  },
  { id: "vocabulario", title: { es: "Vocabulario", ar: "المفردات", fr: "Vocabulaire", en: "Vocabulary" } },
  { id: "gramatica", title: { es: "Gramática", ar: "القواعد", fr: "Grammaire", en: "Grammar" } },
  {
    id: "robot",
    title: {
      es: "Habla con el profesor robótico",
      ar: "تحدّث مع الأستاذ الروبوتي",
      fr: "Parler avec le professeur robot",
      en: "Talk with the robot teacher",
    },
    hint: {
      es: "Diálogos guiados para empezar a hablar",
      ar: "حوارات موجّهة لتبدأ الكلام",
      fr: "Dialogues guidés pour commencer à parler",
      en: "Guided dialogues to start speaking",
    },
  },
];

export const A1_COURSE_SECTIONS = {
  oralExpression: {
    title: { es: "Expresión Oral", ar: "التعبير الشفوي", fr: "Expression orale", en: "Oral expression" },
  },
  finalExam: {
    title: { es: "Examen final", ar: "الاختبار النهائي", fr: "Examen final", en: "Final exam" },
  },
} satisfies Record<string, { title: FullyTranslated }>;

/** Menu entries that are open to everybody. */
export const A1_MENU_FREE_IDS: ReadonlySet<string> = new Set(["robot"]);

// Class indices: the menu entries, then the units, the oral expression and the final exam.
export const A1_UNIT_COUNT = A1.units.length;
export const A1_MENU_CLASS_COUNT = A1_COURSE_MENU.length;
export const A1_ORAL_CLASS_INDEX = A1_MENU_CLASS_COUNT + A1_UNIT_COUNT;
export const A1_EXAM_CLASS_INDEX = A1_ORAL_CLASS_INDEX + 1;

export const getA1UnitClassIndex = (unit: number) => A1_MENU_CLASS_COUNT + unit - 1;
