import { useEffect, useState } from "react";

/** Whether so much time has passed since `what` came, or since the component itself did. */
export function useElapsed(milliseconds: number, what = 0) {
  const [elapsed, setElapsed] = useState<number>();
  useEffect(() => {
    const timer = setTimeout(() => setElapsed(what), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, what]);
  return elapsed === what;
}
