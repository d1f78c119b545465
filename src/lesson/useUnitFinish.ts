import { useRouter } from "expo-router";

import { alertsOf, type UnitAlerts } from "@/content/lessons/alerts";
import type { Unit } from "@/content/lessons/unit";
import { showAlert } from "@/device/alerts";
import { useUserProgress } from "@/progress/UserProgressProvider";

import { useSchoolLocale } from "./SchoolLocaleProvider";

/** Records the unit as completed and offers the way on: at the finish button, and after the last right answer. */
export function useUnitFinish(unit: Unit) {
  const router = useRouter();
  const { variant } = useSchoolLocale();
  const { progress, markUnitCompleted } = useUserProgress();
  const { level } = unit.course;
  const index = unit.number - 1;
  const alerts = alertsOf(unit);

  const leadOn = ({ text, to }: UnitAlerts["finished"]) => ({ text: text[variant], onPress: () => router.replace(to) });
  const stay = { text: alerts.stay[variant], style: "cancel" } as const;

  function finish() {
    if (progress[level].unitsCompleted[index]) {
      showAlert(alerts.alreadyTitle[variant], alerts.alreadyBody[variant], [leadOn(alerts.again), stay]);
      return;
    }
    // Storing can take its time, and goes on by itself.
    void markUnitCompleted(level, index);
    showAlert(alerts.finishTitle[variant], alerts.finishBody[variant], [leadOn(alerts.finished), stay], {
      celebrates: true,
    });
  }

  function complete() {
    if (!alerts.completed) return finish();
    console.log(`🎯 onComplete disparado en Unidad${unit.number}`);
    try {
      void markUnitCompleted(level, index);
      const { title, body, wayOn } = alerts.completed;
      showAlert(title[variant], body[variant], [leadOn(wayOn)], { cancelable: false, celebrates: true });
    } catch (error) {
      console.error("Error en onComplete:", error);
    }
  }

  return { finish, complete };
}
