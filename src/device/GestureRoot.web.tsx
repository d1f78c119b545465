import type { PropsWithChildren } from "react";

/** A browser has gestures of its own. */
export function GestureRoot({ children }: PropsWithChildren) {
  return children;
}
