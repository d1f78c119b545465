import * as Speech from "expo-speech";

import type { Speak, StopSpeaking } from "./speak.types";

export type { SpeakOptions } from "./speak.types";

let latest = 0;

export const speak: Speak = async (text, { onStart, onOver, ...voice } = {}) => {
  latest += 1;
  const mine = latest;
  await Speech.stop();
  if (mine !== latest) return onOver?.("stopped");
  Speech.speak(text, {
    language: "es-ES",
    ...voice,
    onStart,
    onDone: () => onOver?.("done"),
    onStopped: () => onOver?.("stopped"),
    onError: () => onOver?.("error"),
  });
};

export const stopSpeaking: StopSpeaking = async () => {
  latest += 1;
  await Speech.stop();
};
