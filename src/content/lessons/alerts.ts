import type { Href } from "expo-router";

import { isLast, type Course } from "./course";
import type { SchoolVariant } from "../schoolCopy";
import type { SupportTexts } from "../translated";
import type { Unit } from "./unit";

/**
 * Alerts speak Spanish to those who read Arabic too; only their bodies add a line of Arabic,
 * and the finish button a second line.
 */
export type SchoolText = Record<SchoolVariant, string>;

type WayOn = { text: SchoolText; to: Href };

export type UnitAlerts = {
  finishTitle: SchoolText;
  finishBody: SchoolText;
  finished: WayOn;
  alreadyTitle: SchoolText;
  alreadyBody: SchoolText;
  /** The way on for those who had finished the unit before. */
  again: WayOn;
  stay: SchoolText;
  finishBtnEs: SchoolText;
  finishBtn: SupportTexts;
  /** After the last right answer, in place of the finish alert. */
  completed?: { title: SchoolText; body: SchoolText; wayOn: WayOn };
};

/** The texts that every unit's alerts and finish button have. */
export const commonAlerts = (unit: number) => ({
  finishTitle: {
    "ar-full": `¡Unidad ${unit} completada! 🎉`,
    "fr-course": `¡Lección ${unit} terminada! 🎉`,
    "en-course": `Lesson ${unit} completed! 🎉`,
  },
  stay: { "ar-full": "Quedarme aquí", "fr-course": "Quedarme aquí", "en-course": "Stay here" },
  alreadyTitle: {
    "ar-full": `Unidad ${unit} ya completada`,
    "fr-course": `Lección ${unit} ya completada`,
    "en-course": `Lesson ${unit} already completed`,
  },
  alreadyBody: {
    "ar-full": "Ya has completado esta unidad.\nلقد أكملت هذه الوحدة بالفعل.",
    "fr-course": "Tu as déjà terminé cette lección.",
    "en-course": "You already completed this lesson.",
  },
  finishBtnEs: {
    "ar-full": "Unidad finalizada",
    "fr-course": "Lección terminada",
    "en-course": "Lesson finished",
  },
  finishBtn: { ar: "انتهت الوحدة", fr: "Lección terminada", en: "Lesson finished" },
});

/** The alerts of a unit: the last one leads to the exam, every other one to the next. */
export const alertsOf = ({ course, number, alerts }: Unit): UnitAlerts =>
  alerts ?? (isLast(course, number) ? leadingToExam(course, number) : leadingOn(course, number));

function leadingToExam(course: Course, unit: number): UnitAlerts {
  return {
    ...commonAlerts(unit),
    finishBody: {
      "ar-full":
        "Has completado todas las unidades. Ahora puedes acceder al Examen Final.\nأكملت جميع الوحدات. يمكنك الآن الوصول إلى الاختبار النهائي.",
      "fr-course": "Tu as terminé toutes les leçons. Tu peux maintenant passer l’examen final.",
      "en-course": "You completed all lessons. You can now take the final exam.",
    },
    finished: {
      text: { "ar-full": "Ir al examen final", "fr-course": "Examen final", "en-course": "Go to final exam" },
      to: course.exam,
    },
    again: {
      text: { "ar-full": "Ir al menú", "fr-course": "Menu du cours", "en-course": "Course menu" },
      to: course.hub,
    },
  };
}

function leadingOn(course: Course, unit: number): UnitAlerts {
  const next = unit + 1;
  const wayOn = {
    text: { "ar-full": `Ir a Unidad ${next}`, "fr-course": `Lección ${next}`, "en-course": `Go to Lesson ${next}` },
    to: course.unit(next),
  };
  return {
    ...commonAlerts(unit),
    finishBody: {
      "ar-full": `La Unidad ${next} ha sido desbloqueada.\nتم فتح الوحدة ${next}.`,
      "fr-course": `La Lección ${next} est débloquée.`,
      "en-course": `Lesson ${next} is unlocked.`,
    },
    finished: wayOn,
    again: wayOn,
  };
}
