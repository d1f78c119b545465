import { useState } from "react";

import type { LevelCode } from "@/progress/record";
import { useUserProgress } from "@/progress/UserProgressProvider";

/** Whether the spoken part is passed: as recorded, until a run during this visit decides otherwise. */
export function useOralStatus(level: LevelCode) {
  const { progress } = useUserProgress();
  const recorded = progress[level].oralPassed;
  const [seen, setSeen] = useState(recorded);
  const [passed, setPassed] = useState(recorded);
  if (recorded !== seen) {
    setSeen(recorded);
    if (recorded) setPassed(true);
  }
  return [passed, setPassed] as const;
}
