import { useRouter } from "expo-router";

import { A2, isLast } from "@/content/lessons/course";
import { useUserProgress } from "@/progress/UserProgressProvider";

import { openNextLesson } from "../../classes/LessonPage";

/** Records the unit, whatever was answered, and leads on to the next one; after the last, back to the menu. */
export function useNextUnit(number: number) {
  const router = useRouter();
  const { progress, markUnitCompleted } = useUserProgress();

  return function handleFinish() {
    // Kept on the phone and in the cloud while the learner goes on.
    if (!progress.A2.unitsCompleted[number - 1]) void markUnitCompleted("A2", number - 1);
    if (isLast(A2, number)) router.replace(A2.hub);
    else openNextLesson(router, A2.unit(number + 1));
  };
}
