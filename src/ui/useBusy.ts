import { useCallback, useState } from "react";

/** Whether a task is running, and the way to run one: `const [busy, whileBusy] = useBusy()`. */
export function useBusy() {
  const [busy, setBusy] = useState(false);
  const whileBusy = useCallback(async (task: () => Promise<unknown>) => {
    setBusy(true);
    try {
      await task();
    } finally {
      setBusy(false);
    }
  }, []);
  return [busy, whileBusy] as const;
}
