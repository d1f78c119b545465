import type { PropsWithChildren } from "react";

import { GestureRoot } from "@/device/GestureRoot";

import { SchoolLocaleProvider } from "./SchoolLocaleProvider";
import { UserProgressProvider } from "./UserProgressProvider";
import { UserProvider } from "./UserProvider";

/** App-wide state, outermost first: each provider may use those above it. */
export function AppProviders({ children }: PropsWithChildren) {
  return (
    <GestureRoot>
      <UserProvider>
        <UserProgressProvider>
          <SchoolLocaleProvider>{children}</SchoolLocaleProvider>
        </UserProgressProvider>
      </UserProvider>
    </GestureRoot>
  );
}
