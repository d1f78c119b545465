import { useIsFocused } from "expo-router";
import { useEffect } from "react";

/** News that come at nearly the same time are told together, and what ends an exam may speak first. */
const DEBOUNCE_MS = 1000;

let disturbed = 0;
/** Of these, the pages that end when they are left, as an exam. An alert stays open over whatever comes. */
let pagesInUse = 0;
let awaited: (() => void) | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;

function settle() {
  if (disturbed || !awaited || timer) return;
  timer = setTimeout(() => {
    const tell = awaited;
    timer = undefined;
    awaited = null;
    tell?.();
  }, DEBOUNCE_MS);
}

/** Nothing that could wait is told from now on, until the returned way is taken. */
export function holdNews({ byAlert = false } = {}): () => void {
  disturbed += 1;
  if (!byAlert) pagesInUse += 1;
  clearTimeout(timer);
  timer = undefined;
  return () => {
    disturbed -= 1;
    if (!byAlert) pagesInUse -= 1;
    settle();
  };
}

/** Whether the learner may be led to another page now. */
export const mayLeavePage = () => pagesInUse === 0;

/** Holds the news back while this page is in front and `needed`. */
export function useNoNews(needed: boolean) {
  const inFront = useIsFocused();
  useEffect(() => (needed && inFront ? holdNews() : undefined), [needed, inFront]);
}

/** Calls once there is no exam and no open alert. Only the latest call counts: it tells all that came until then. */
export function whenCalm(tell: () => void) {
  awaited = tell;
  settle();
}
