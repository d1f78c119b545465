import { support } from "./texts";

/*
 * Alerts speak Spanish to those who read Arabic too; only their bodies add a line of Arabic,
 * and the finish button a second line.
 */

/** The texts that every unit's alerts and finish button have. */
export const commonAlerts = (unit: number) => ({
  finishTitle: support(
    `¡Unidad ${unit} completada! 🎉`,
    `¡Lección ${unit} terminada! 🎉`,
    `Lesson ${unit} completed! 🎉`,
  ),
  stay: support("Quedarme aquí", "Quedarme aquí", "Stay here"),
  alreadyTitle: support(
    `Unidad ${unit} ya completada`,
    `Lección ${unit} ya completada`,
    `Lesson ${unit} already completed`,
  ),
  alreadyBody: support(
    "Ya has completado esta unidad.\nلقد أكملت هذه الوحدة بالفعل.",
    "Tu as déjà terminé cette lección.",
    "You already completed this lesson.",
  ),
  finishBtnEs: support("Unidad finalizada", "Lección terminada", "Lesson finished"),
  finishBtn: support("انتهت الوحدة", "Lección terminada", "Lesson finished"),
});

/** The alerts of a unit that leads on to the next one. */
export const unitAlerts = (unit: number) => ({
  ...commonAlerts(unit),
  finishBody: support(
    `La Unidad ${unit + 1} ha sido desbloqueada.\nتم فتح الوحدة ${unit + 1}.`,
    `La Lección ${unit + 1} est débloquée.`,
    `Lesson ${unit + 1} is unlocked.`,
  ),
  nextLesson: support(`Ir a Unidad ${unit + 1}`, `Lección ${unit + 1}`, `Go to Lesson ${unit + 1}`),
});
