import { useIsFocused } from "expo-router";
import type { PropsWithChildren } from "react";

import { usePageFocus } from "./usePageFocus";

/** A screen that was left stays in the page, unseen. Neither the keyboard nor a screen reader may wander into it. */
export function InertWhenLeft({ isGroup = false, children }: PropsWithChildren<{ isGroup?: boolean }>) {
  const inFront = useIsFocused();
  const focus = usePageFocus(inFront && !isGroup);
  return (
    <div {...focus} inert={!inFront} style={{ display: "flex", flexDirection: "column", flex: 1, minHeight: 0 }}>
      {children}
    </div>
  );
}
