import { useFocusEffect } from "expo-router";
import { Fragment, useCallback, useState, type PropsWithChildren } from "react";

/**
 * Starts its children afresh at every visit. The screens of the school stay mounted when they are left;
 * one whose state belongs to a single visit (a running exam, a voice) is wrapped in this.
 */
export function RenewOnLeave({ children }: PropsWithChildren) {
  const [visit, setVisit] = useState(0);
  useFocusEffect(useCallback(() => () => setVisit((current) => current + 1), []));
  return <Fragment key={visit}>{children}</Fragment>;
}
