jest.mock("expo/metro-config", () => ({
  getDefaultConfig: () => ({ transformer: {}, resolver: { assetExts: [] } }),
}));

test("the phone keeps React Native's fetch: Expo's gives half an answer for a whole one when the connection breaks", () => {
  const own = jest.fn();
  globalThis.fetch = own;
  jest.requireActual("../../metro.config.js");
  jest.isolateModules(() => jest.requireActual("expo/src/winter/runtime.native"));
  expect(globalThis.fetch).toBe(own);
});
