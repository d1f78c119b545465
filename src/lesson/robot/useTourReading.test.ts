import { act, renderHook } from "@testing-library/react-native";

import { speak, type SpeakOptions } from "@/device/speak";

import { useTourReading } from "./useTourReading";

jest.mock("@/device/keepAwake", () => ({ useKeepAwake: () => {} }));

/** The device's one voice: another text stops the one before. */
const mockSaid: string[] = [];
let mockOver: SpeakOptions["onOver"];
jest.mock("@/device/speak", () => {
  const take = (next: SpeakOptions["onOver"]) => {
    const before = mockOver;
    mockOver = next;
    before?.("stopped");
  };
  return {
    speak: async (text: string, options: SpeakOptions = {}) => {
      mockSaid.push(text);
      if (!options.queued) take(options.onOver);
    },
    stopSpeaking: async () => take(undefined),
  };
});

test("the robot goes on in Spanish by itself, not over a word that the learner taps", async () => {
  const { result } = renderHook(() => useTourReading());
  const message = { es: "ES", ar: "AR", fr: "FR", en: "EN" };
  await act(async () => void result.current.read(message));
  await act(async () => speak("palabra"));
  expect(mockSaid).toEqual(["AR", "palabra"]);
  expect(result.current.reading).toBe(false);

  await act(async () => void result.current.read(message));
  await act(async () => mockOver?.("done"));
  expect(mockSaid.slice(2)).toEqual(["AR", "ES"]);
});

test("the robot lets a word finish that the learner tapped before he began", async () => {
  const { result } = renderHook(() => useTourReading());
  const over = jest.fn();
  await act(async () => speak("palabra", { onOver: over }));
  await act(async () => void result.current.read({ es: "ES", ar: "AR", fr: "FR", en: "EN" }, true));
  expect(over).not.toHaveBeenCalled();
});
