import { useEffect } from "react";

import { showInterstitialAfterUnitComplete } from "@/engines/ads/adService";
import { onUnitCompleted } from "@/progress/UserProgressProvider";

export function useAdAfterUnit() {
  useEffect(
    () =>
      onUnitCompleted((level, unit) => {
        if (level === "A1") void showInterstitialAfterUnitComplete(unit);
      }),
    [],
  );
}
