import { addNetworkStateListener } from "expo-network";
import { disableNetwork, enableNetwork } from "firebase/firestore";

import { reconnect } from "./firestore";

jest.mock("./commitLimit", () => ({ limitCommits() {} }));
jest.mock("./firebase", () => ({ app: {}, embeddedCloud: null }));
jest.mock("expo-network", () => ({
  getNetworkStateAsync: async () => ({ isConnected: false }),
  addNetworkStateListener: jest.fn(),
}));
jest.mock("firebase/firestore", () => ({
  getFirestore: () => ({}),
  disableNetwork: jest.fn(async () => {}),
  enableNetwork: jest.fn(async () => {}),
}));

const START = Date.now();

test("a phone whose connection is back wakes the client, also one that had none at the start; other news do not", async () => {
  const [tell] = jest.mocked(addNetworkStateListener).mock.lastCall!;
  await Promise.resolve();
  expect(disableNetwork).not.toHaveBeenCalled();
  for (const isConnected of [true, true]) tell({ isConnected });
  await Promise.resolve();
  expect(enableNetwork).toHaveBeenCalledTimes(1);
  jest.spyOn(Date, "now").mockReturnValue(START + 5_000);
  for (const isConnected of [false, true]) tell({ isConnected });
  await Promise.resolve();
  expect(enableNetwork).toHaveBeenCalledTimes(2);
});

test.each([
  ["two who ask at the same time share one new connection", 10_000, 1],
  ["who asks right after them shares it, too: another would break off what they ask", 10_900, 0],
  ["who asks later gets a new one", 12_000, 1],
  ["a clock that was set back is no reason to do without", -3_600_000, 1],
])("%s", async (_, time, made) => {
  jest.spyOn(Date, "now").mockReturnValue(START + time);
  jest.mocked(enableNetwork).mockClear();
  await Promise.all([reconnect(), reconnect()]);
  expect(enableNetwork).toHaveBeenCalledTimes(made);
});
