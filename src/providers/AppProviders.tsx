import type { PropsWithChildren } from "react";

import { SchoolLocaleProvider } from "./SchoolLocaleProvider";

/** App-wide state, outermost first: each provider may use those above it. */
export function AppProviders({ children }: PropsWithChildren) {
  return <SchoolLocaleProvider>{children}</SchoolLocaleProvider>;
}
