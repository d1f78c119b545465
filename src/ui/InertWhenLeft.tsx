import type { PropsWithChildren } from "react";

/** The phone takes the screens that were left out of its accessibility tree by itself. */
export function InertWhenLeft({ children }: PropsWithChildren<{ isGroup?: boolean }>) {
  return children;
}
