import { useIsFocused } from "expo-router";
import type { PropsWithChildren } from "react";

import { useArrival } from "./useArrival";

/** A screen that was left stays in the page, unseen. Neither the keyboard nor a screen reader may wander into it. */
export function LeftScreen({ isGroup = false, children }: PropsWithChildren<{ isGroup?: boolean }>) {
  const inFront = useIsFocused();
  const arrival = useArrival(inFront && !isGroup);
  return (
    <div {...arrival} inert={!inFront} style={{ display: "flex", flexDirection: "column", flex: 1, minHeight: 0 }}>
      {children}
    </div>
  );
}
