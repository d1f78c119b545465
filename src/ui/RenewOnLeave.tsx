import { useIsFocused } from "expo-router";
import type { PropsWithChildren } from "react";

/**
 * Starts its children afresh at every visit. The screens of the school stay mounted when they are left;
 * one whose state belongs to a single visit (a running exam, a voice) is wrapped in this.
 */
export function RenewOnLeave({ children }: PropsWithChildren) {
  return useIsFocused() ? children : null;
}
