import { addNetworkStateListener } from "expo-network";
import { disableNetwork, enableNetwork } from "firebase/firestore";

import "./firestore";

jest.mock("./firebase", () => ({ app: {}, embeddedCloud: null }));
jest.mock("expo-network", () => ({ addNetworkStateListener: jest.fn() }));
jest.mock("firebase/firestore", () => ({
  getFirestore: () => ({}),
  disableNetwork: jest.fn(async () => {}),
  enableNetwork: jest.fn(async () => {}),
}));

test("a phone whose connection is back wakes the client, once; other news of the network leave it alone", async () => {
  const [tell] = jest.mocked(addNetworkStateListener).mock.lastCall!;
  for (const isConnected of [true, true, false, false]) tell({ isConnected });
  expect(disableNetwork).not.toHaveBeenCalled();
  for (const isConnected of [true, true]) tell({ isConnected });
  await Promise.resolve();
  expect(enableNetwork).toHaveBeenCalledTimes(1);
});
