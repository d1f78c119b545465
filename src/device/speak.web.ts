import type { Speak, StopSpeaking } from "./speak.types";

export type { SpeakOptions } from "./speak.types";

/** A browser without a usable voice may accept a text and never report on it. */
const START_LIMIT = 4000;

/** What stops each text that is being spoken or waits for its turn, in their order. */
const spoken = new Set<() => void>();

const silence = () => {
  for (const stop of [...spoken]) stop();
};

export const speak: Speak = async (text, options = {}) => {
  const { language = "es-ES", pitch = 1, rate = 1, volume = 1, queued = false, onStart, onOver } = options;
  if (!queued) silence();
  const voice = globalThis.speechSynthesis;
  if (!voice) return onOver?.("error");

  const utterance = Object.assign(new SpeechSynthesisUtterance(text), { lang: language, pitch, rate, volume });
  const over = (how: "done" | "stopped" | "error") => {
    clearTimeout(unheard);
    if (spoken.delete(stop)) onOver?.(how);
  };
  // Held here also because browsers drop the events of an utterance that nothing refers to.
  const stop = () => {
    over("stopped");
    utterance.onstart = utterance.onend = utterance.onerror = null;
    voice.cancel();
  };
  const watch = () =>
    setTimeout(() => {
      const [first] = spoken;
      if (first !== stop) {
        unheard = watch();
        return;
      }
      over("error");
      voice.cancel();
    }, START_LIMIT);
  let unheard = watch();
  utterance.onstart = () => {
    clearTimeout(unheard);
    onStart?.();
  };
  utterance.onend = () => over("done");
  utterance.onerror = () => over("error");
  spoken.add(stop);
  voice.speak(utterance);
};

export const stopSpeaking: StopSpeaking = async () => silence();
