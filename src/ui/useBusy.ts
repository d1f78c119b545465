import { useCallback, useRef, useState } from "react";

/** Whether a task is running, and the way to run one: `const [busy, whileBusy] = useBusy()`. */
export function useBusy() {
  const [busy, setBusy] = useState(false);
  // A second tap may come before the button is drawn disabled.
  const running = useRef(false);
  const whileBusy = useCallback(async (task: () => Promise<unknown>) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await task();
    } finally {
      running.current = false;
      setBusy(false);
    }
  }, []);
  return [busy, whileBusy] as const;
}
