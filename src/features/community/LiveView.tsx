import { useEffect, useState, type ReactNode } from "react";

import { FailedView } from "@/ui/FailedView";
import { LoadingView } from "@/ui/LoadingView";

import type { Live } from "./useLive";

const PATIENCE_MS = 10_000;

type Props<Data> = { of: Live<Data>; loadingText?: string; children: (data: Data) => ReactNode };

/** What comes live from the cloud. Once there, it stays in view when the connection goes. */
export function LiveView<Data>({ of: { data, isError, refetch }, loadingText, children }: Props<Data>) {
  if (data !== undefined) return children(data);
  return isError ? <FailedView onRetry={refetch} /> : <Waiting text={loadingText} />;
}

/** The cloud brings what is waited for by itself as soon as it can be reached. */
export function Waiting({ text }: { text?: string }) {
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <LoadingView
      text={late ? "La conexión va lenta. Aparecerá en cuanto llegue.\nالاتصال بطيء. سيظهر فور وصوله." : text}
    />
  );
}
