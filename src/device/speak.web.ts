import type { Speak, StopSpeaking } from "./speak.types";

export type { SpeakOptions } from "./speak.types";

/** A browser without a usable voice may accept a text and never report on it. */
const START_LIMIT = 4000;

let silence = () => {};

export const speak: Speak = async (text, options = {}) => {
  const { language = "es-ES", pitch = 1, rate = 1, volume = 1, onStart, onOver } = options;
  silence();
  const voice = globalThis.speechSynthesis;
  if (!voice) return onOver?.("error");

  const utterance = Object.assign(new SpeechSynthesisUtterance(text), { lang: language, pitch, rate, volume });
  const over = (how: "done" | "stopped" | "error") => {
    clearTimeout(unheard);
    if (silence !== stop) return;
    silence = () => {};
    onOver?.(how);
  };
  // Held here also because browsers drop the events of an utterance that nothing refers to.
  const stop = () => {
    over("stopped");
    utterance.onstart = utterance.onend = utterance.onerror = null;
    voice.cancel();
  };
  const unheard = setTimeout(() => {
    over("error");
    voice.cancel();
  }, START_LIMIT);
  utterance.onstart = () => {
    clearTimeout(unheard);
    onStart?.();
  };
  utterance.onend = () => over("done");
  utterance.onerror = () => over("error");
  silence = stop;
  voice.speak(utterance);
};

export const stopSpeaking: StopSpeaking = async () => silence();
