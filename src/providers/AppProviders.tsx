import type { PropsWithChildren } from "react";

/** App-wide state, outermost first: each provider may use those above it. */
export function AppProviders({ children }: PropsWithChildren) {
  return children;
}
