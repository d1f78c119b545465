import { Gated } from "@/lesson/ads/Gated";
import { useFeatureAdGate } from "@/lesson/ads/useScreenGates";
import { useUser } from "@/session/UserProvider";
import { RenewOnLeave } from "@/ui/RenewOnLeave";

import { CvEditor } from "./CvEditor";

export function CreadorCVProScreen() {
  const { learnerId } = useUser();
  return (
    <Gated {...useFeatureAdGate("cv")}>
      <RenewOnLeave>
        <CvEditor key={learnerId} learner={learnerId} />
      </RenewOnLeave>
    </Gated>
  );
}
