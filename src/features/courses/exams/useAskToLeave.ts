import { useEffect, useEffectEvent, useRef } from "react";

import type { SupportTexts } from "@/content/translated";
import { showAlert } from "@/device/alerts";
import { holdBack } from "@/device/holdBack";
import { useSupportLanguage } from "@/ui/supportLanguage";

/** What she would lose. */
type Loss = SupportTexts & { es: string };

/**
 * While `running`, the phone's own way back asks first. Returns the question for other ways out: an arrow, or the way
 * back while a window lies over the page.
 */
export function useAskToLeave(running: boolean, loss: Loss, leave: () => void) {
  const lang = useSupportLanguage();
  const ask = useRef((_way?: () => void) => {});
  const askOnce = useEffectEvent((stay: () => void, signal: AbortSignal, way = leave) => {
    showAlert(
      "¿Salir del examen?",
      `${loss.es}\n\n${loss[lang]}`,
      [
        { text: "Seguir con el examen", onPress: stay },
        { text: "Salir", style: "destructive", onPress: way },
      ],
      { cancelable: false, signal },
    );
  });

  useEffect(() => {
    if (!running) return;
    // The exam may end while she is being asked.
    const end = new AbortController();
    let asked = false;
    ask.current = (way) => {
      if (!asked) askOnce(() => void (asked = false), end.signal, way);
      asked = true;
    };
    const letGo = holdBack(ask.current);
    return () => {
      letGo();
      end.abort();
    };
  }, [running]);

  return (way: () => void) => ask.current(way);
}
