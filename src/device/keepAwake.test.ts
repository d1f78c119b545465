import { act, renderHook } from "@testing-library/react-native";
import { AppState } from "react-native";

import { useKeepAwake } from "./keepAwake";

/** As in a browser, which lets go of every screen when its page is hidden. */
const mockLit = new Set<string>();
jest.mock("expo-keep-awake", () => ({
  activateKeepAwakeAsync: async (tag: string) => void mockLit.add(tag),
  deactivateKeepAwake: async (tag: string) => void mockLit.delete(tag),
}));
jest.mock("expo-router", () => ({ useIsFocused: () => true }));

test("the screen stays lit also after a look at another app, until the page is left", async () => {
  const watch = jest.spyOn(AppState, "addEventListener");
  const { unmount } = renderHook(() => useKeepAwake());
  mockLit.clear();
  await act(async () => watch.mock.lastCall?.[1]("active"));
  expect(mockLit.size).toBe(1);

  unmount();
  await act(async () => {});
  expect(mockLit.size).toBe(0);
});
