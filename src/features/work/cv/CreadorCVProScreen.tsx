import { useFeatureAdGate } from "@/lesson/ads/useScreenGates";
import { useUser } from "@/session/UserProvider";
import { RenewOnLeave } from "@/ui/RenewOnLeave";

import { CvEditor } from "./CvEditor";

export function CreadorCVProScreen() {
  const { learnerId } = useUser();
  const { ready, AdLoadingModal, GateSplash } = useFeatureAdGate("cv");
  return (
    <>
      {ready ? (
        <RenewOnLeave>
          <CvEditor key={learnerId} learner={learnerId} />
        </RenewOnLeave>
      ) : (
        <GateSplash />
      )}
      <AdLoadingModal />
    </>
  );
}
