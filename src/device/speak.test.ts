import * as Speech from "expo-speech";

import { showAlert } from "./alerts";
import { chooseVoice } from "./chooseVoice";
import type { speak as Speak } from "./speak";

jest.mock("expo-speech", () => ({ speak: jest.fn(), stop: jest.fn(), getAvailableVoicesAsync: jest.fn() }));
jest.mock("expo-intent-launcher", () => ({ startActivityAsync: jest.fn() }));
jest.mock("./alerts", () => ({ showAlert: jest.fn() }));

const voice = (identifier: string, language: string, quality = "Enhanced") => ({ identifier, language, quality });
const PHONE = [
  voice("ar-language", "ar"),
  voice("es-us-x-esc-local", "es-US"),
  voice("es-es-x-eea-network", "es-ES"),
  voice("es-es-x-eea-local", "es-ES"),
  voice("es-ES-language", "es-ES"),
];

test.each([
  ["Spain's, as the phone has it set", "es-ES", PHONE, "es-ES-language"],
  ["one that needs no connection", "es-ES", PHONE.slice(0, 4), "es-es-x-eea-local"],
  ["another country's rather than none", "es-ES", PHONE.slice(0, 2), "es-us-x-esc-local"],
  ["one without a country", "ar-SA", PHONE, "ar-language"],
  ["the better one", "es-ES", [voice("a", "es-ES", "Default"), voice("b", "es-ES")], "b"],
  ["never another language's", "fr-FR", PHONE, undefined],
])("the voice for a text: %s", (_, language, voices, chosen) => {
  expect(chooseVoice(voices, language)?.identifier).toBe(chosen);
});

/** The phone's voice as it is right after a start. */
let speak: typeof Speak;
let wake: (voices: typeof PHONE) => void;
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));
const spoken = () => jest.mocked(Speech.speak).mock.calls.map(([text]) => text);

beforeEach(() => {
  jest.clearAllMocks();
  const awake = new Promise<typeof PHONE>((resolve) => (wake = resolve));
  jest.mocked(Speech.getAvailableVoicesAsync).mockReturnValue(awake as never);
  jest.isolateModules(() => ({ speak } = jest.requireActual("./speak")));
});

test("of the texts tapped before the voice is awake only the last is read, at its own speed", async () => {
  const over = jest.fn();
  void speak("uno", { rate: 0.7, onOver: over });
  await settled();
  void speak("dos");
  await settled();
  expect(spoken()).toEqual([]);
  wake(PHONE);
  await settled();
  expect([spoken(), over.mock.calls]).toEqual([["dos"], [["stopped"]]]);
  expect(Speech.speak).toHaveBeenCalledWith(
    "dos",
    expect.objectContaining({ rate: 1, pitch: 1, voice: "es-ES-language" }),
  );
});

test("a phone without a Spanish voice says so, once for a text of many lines", async () => {
  const over = jest.fn();
  wake(PHONE.slice(0, 1));
  await speak("uno", { onOver: over });
  await speak("dos", { onOver: over });
  expect(over.mock.calls).toEqual([["error"], ["error"]]);
  expect(spoken()).toEqual([]);
  expect(jest.mocked(showAlert).mock.calls).toEqual([["🔊", expect.stringContaining("voz"), expect.any(Array)]]);
});

test("so does one that lists a Spanish voice without having downloaded it", async () => {
  const over = jest.fn();
  jest.mocked(Speech.speak).mockImplementationOnce((_, options) => options!.onError!(new Error()));
  wake(PHONE);
  await speak("uno", { onOver: over });
  expect(over.mock.calls).toEqual([["error"]]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test("a reading that gives way to the next one misses no voice, though the phone calls it an error", async () => {
  const over = jest.fn();
  wake(PHONE);
  await speak("uno", { onOver: over });
  void speak("dos");
  jest.mocked(Speech.speak).mock.lastCall![1]!.onError!(new Error());
  expect(over.mock.calls).toEqual([["stopped"]]);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each([
  ["a missing Spanish voice is told again to who tries again later", "es-ES", "ar-language", 2],
  ["a missing Arabic voice is told once", "ar-SA", "es-ES-language", 1],
])("%s", async (_, language, present, times) => {
  const now = jest.spyOn(Date, "now").mockReturnValue(1e12);
  wake(PHONE.filter(({ identifier }) => identifier === present));
  await speak("uno", { language });
  now.mockReturnValue(1e12 + 600_000);
  await speak("dos", { language });
  now.mockRestore();
  expect(showAlert).toHaveBeenCalledTimes(times);
});
