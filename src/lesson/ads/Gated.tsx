import type { PropsWithChildren } from "react";

import type { AdGateState } from "./useScreenGates";

export const Gated = ({ ready, GateSplash, AdLoadingModal, children }: PropsWithChildren<AdGateState>) => (
  <>
    {ready ? children : <GateSplash />}
    <AdLoadingModal />
  </>
);
