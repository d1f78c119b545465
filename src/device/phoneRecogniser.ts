import { ExpoSpeechRecognitionModule } from "expo-speech-recognition";
import type { ExpoSpeechRecognitionModuleType } from "expo-speech-recognition/build/ExpoSpeechRecognitionModule.types";
import { Linking } from "react-native";

import { tellAccessRefused } from "./accessRefused";
import { offerWay } from "./offerWay";

/** The package has other types for the web, and ours are checked for both. */
const recogniser = ExpoSpeechRecognitionModule as unknown as ExpoSpeechRecognitionModuleType;

export type ListeningOptions = {
  lang: string;
  continuous: boolean;
  interimResults: boolean;
  maxAlternatives: number;
};

export type HeardEvent =
  | { type: "start" | "end" }
  | { type: "error"; error: string }
  | { type: "result"; alternatives: { transcript: string; confidence: number }[]; isFinal: boolean };

/** The app that listens for all others. Most phones have it, some have it switched off. */
const LISTENING_APP = "com.google.android.googlequicksearchbox";

const MISSING = [
  "Para escucharte, tu teléfono necesita la aplicación «Google». Instálala o actívala y vuelve a intentarlo.",
  "لكي يسمعك هاتفك يحتاج إلى تطبيق «Google». ثبّته أو فعّله ثم حاول مرة أخرى.",
  "Pour vous écouter, votre téléphone a besoin de l’application « Google ». Installez-la ou activez-la, puis réessayez.",
  "To listen to you, your phone needs the “Google” app. Install it or turn it on, then try again.",
].join("\n\n");

const openStore = () =>
  Linking.openURL(`market://details?id=${LISTENING_APP}`).catch(() =>
    Linking.openURL(`https://play.google.com/store/apps/details?id=${LISTENING_APP}`),
  );

const NOT_ALLOWED = [
  "Para escucharte, la aplicación necesita el micrófono. Permítelo en los ajustes del teléfono.",
  "لكي يسمعك التطبيق يحتاج إلى الميكروفون. اسمح به من إعدادات الهاتف.",
  "Pour vous écouter, l’application a besoin du micro. Autorisez-le dans les réglages du téléphone.",
  "To listen to you, the app needs the microphone. Allow it in the phone’s settings.",
].join("\n\n");

/** Android says in several ways that it understood nothing, and sometimes only ends. Browsers have one word for it. */
const SILENCE = ["no-speech", "speech-timeout"];

let endPrevious = () => {};

/** Starts the phone's one recogniser, which ends whoever listened before. "end" comes last, and once. */
export function listen(options: ListeningOptions, onEvent: (event: HeardEvent) => void) {
  endPrevious();
  if (!recogniser.isRecognitionAvailable()) {
    onEvent({ type: "end" });
    offerWay("🎤 Google", MISSING, "Abrir la tienda / فتح المتجر", openStore);
    return { stop() {}, abort() {} };
  }

  // The end of the listening before can still be on its way.
  let begun = false;
  let over = false;
  let told = false;
  const end = () => {
    if (over) return;
    over = true;
    subscriptions.forEach((subscription) => subscription.remove());
    onEvent({ type: "end" });
  };
  const subscriptions = [
    recogniser.addListener("start", () => {
      begun = true;
      onEvent({ type: "start" });
    }),
    recogniser.addListener("result", ({ results, isFinal }) => {
      const alternatives = results.map(({ transcript, confidence }) => ({ transcript, confidence }));
      if (!alternatives[0]?.transcript) return;
      told = true;
      onEvent({ type: "result", alternatives, isFinal });
    }),
    recogniser.addListener("error", ({ error }) => {
      if (error === "aborted") return;
      begun = true;
      if (error === "not-allowed") tellAccessRefused(NOT_ALLOWED);
      if (SILENCE.includes(error)) return;
      told = true;
      onEvent({ type: "error", error });
    }),
    recogniser.addListener("end", () => {
      if (!begun) return;
      if (!told) onEvent({ type: "error", error: "no-speech" });
      end();
    }),
  ];
  endPrevious = end;
  recogniser.start(options);

  return {
    /** What was heard until now is still recognised. */
    stop: () => recogniser.stop(),
    abort() {
      if (over) return;
      end();
      recogniser.abort();
    },
  };
}
