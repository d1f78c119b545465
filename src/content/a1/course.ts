import type { SupportBundle } from "../types";
import { support } from "./texts";

type MenuEntry = {
  id: string;
  titleEs: string;
  label: SupportBundle;
  hint?: SupportBundle & { es: string };
};

/** General practice, in the order of the A1 menu. The place of an entry is its class index. */
export const A1_COURSE_MENU: MenuEntry[] = [
  {
    id: "alfabeto",
    titleEs: "Alfabeto Español",
    label: support("الأبجدية الإسبانية", "Alphabet espagnol", "Spanish alphabet"),
  },
  {
    id: "fonetica",
    titleEs: "Fonética y Pronunciación",
    label: support("الصوتيات والنطق", "Phonétique et prononciation", "Phonics and pronunciation"),
  },
  {
    id: "frases",
    titleEs: "Componer Frases",
    label: support("تكوين الجمل", "Composer des phrases", "Build sentences"),
  },
  { id: "vocabulario", titleEs: "Vocabulario", label: support("المفردات", "Vocabulaire", "Vocabulary") },
  { id: "gramatica", titleEs: "Gramática", label: support("القواعد", "Grammaire", "Grammar") },
  {
    id: "robot",
    titleEs: "Habla con el profesor robótico",
    label: support("تحدّث مع الأستاذ الروبوتي", "Parler avec le professeur robot", "Talk with the robot teacher"),
    hint: {
      es: "Diálogos guiados para empezar a hablar",
      ...support(
        "حوارات موجّهة لتبدأ الكلام",
        "Dialogues guidés pour commencer à parler",
        "Guided dialogues to start speaking",
      ),
    },
  },
];

export const A1_COURSE_SECTIONS = {
  oralExpression: {
    titleEs: "Expresión Oral",
    label: support("التعبير الشفوي", "Expression orale", "Oral expression"),
  },
  finalExam: {
    titleEs: "Examen final",
    label: support("الاختبار النهائي", "Examen final", "Final exam"),
  },
} satisfies Record<string, { titleEs: string; label: SupportBundle }>;

/** Menu entries that are open to everybody. */
export const A1_MENU_FREE_IDS: ReadonlySet<string> = new Set(["robot"]);

// Class indices: the menu entries, then the units, the oral expression and the final exam.
export const A1_UNIT_COUNT = 7;
export const A1_MENU_CLASS_COUNT = A1_COURSE_MENU.length;
export const A1_ORAL_CLASS_INDEX = A1_MENU_CLASS_COUNT + A1_UNIT_COUNT;
export const A1_EXAM_CLASS_INDEX = A1_ORAL_CLASS_INDEX + 1;
export const A1_COURSE_CLASS_COUNT = A1_EXAM_CLASS_INDEX + 1;

export const getA1UnitClassIndex = (unit: number) => A1_MENU_CLASS_COUNT + unit - 1;

export function getA1ClassLabel(classIndex: number, unitLabel: (unit: number) => string): string {
  if (classIndex < A1_MENU_CLASS_COUNT) return A1_COURSE_MENU[classIndex]?.titleEs ?? `Clase ${classIndex + 1}`;
  if (classIndex < A1_ORAL_CLASS_INDEX) return unitLabel(classIndex - A1_MENU_CLASS_COUNT + 1);
  if (classIndex === A1_ORAL_CLASS_INDEX) return A1_COURSE_SECTIONS.oralExpression.titleEs;
  return A1_COURSE_SECTIONS.finalExam.titleEs;
}
