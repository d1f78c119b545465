import { addNetworkStateListener } from "expo-network";
import { disableNetwork, enableNetwork } from "firebase/firestore";

import "./firestore";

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

test("a phone whose connection comes, or comes back, wakes the client once; other news of the network leave it alone", async () => {
  const [tell] = jest.mocked(addNetworkStateListener).mock.lastCall!;
  await Promise.resolve();
  for (const isConnected of [true, true]) tell({ isConnected });
  expect(disableNetwork).toHaveBeenCalledTimes(1);
  for (const isConnected of [true, false, false, true, true]) tell({ isConnected });
  await Promise.resolve();
  expect(enableNetwork).toHaveBeenCalledTimes(2);
});
