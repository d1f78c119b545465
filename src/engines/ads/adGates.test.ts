import AsyncStorage from "@react-native-async-storage/async-storage";

import { formatClassRangeLabel, getClassRangeForGateId, getGateIdForClassIndex } from "./classGates";
import { getUnlockedAdGates, migrateLegacyUnitUnlocks, unlockAdGate } from "./unlockedGates";

beforeEach(() => AsyncStorage.clear());

test("two neighbouring classes share a gate, and the last one may stand alone", () => {
  expect([0, 1, 2, 13, 14].map(getGateIdForClassIndex)).toEqual([1, 1, 2, 7, 8]);
  expect(getClassRangeForGateId(8, 15)).toEqual({ startIndex: 14, endIndex: 14 });
  expect(getClassRangeForGateId(1, 0)).toEqual({ startIndex: 0, endIndex: 0 });
  const label = (gate: number) => formatClassRangeLabel(gate, 15, (unit) => `Unidad ${unit}`);
  expect([1, 8, 9].map(label)).toEqual(["Unidad 1–Unidad 2", "Unidad 15", "Unidad 15"]);
});

test("an unlock joins what was stored, whatever state that is in", async () => {
  await AsyncStorage.setItem("ad_gate_a1_units_v2_guest", '[2, "x", 0, 1]');
  expect(await getUnlockedAdGates("a1-units", null)).toEqual([2, 1]);
  await unlockAdGate("a1-units", 4, null);
  expect(await AsyncStorage.getItem("ad_gate_a1_units_v2_guest")).toBe("[1,2,4]");
  expect(await getUnlockedAdGates("a1-units", "ana")).toEqual([]);
});

test("a store that cannot be read loses no unlock", async () => {
  await unlockAdGate("hub-cv", 1, "ana");
  const busy = new Error("busy");
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(busy).mockRejectedValueOnce(busy);
  expect(await getUnlockedAdGates("hub-cv", "ana")).toEqual([]);
  await expect(unlockAdGate("hub-cv", 2, "ana")).rejects.toThrow("busy");
  expect(await getUnlockedAdGates("hub-cv", "ana")).toEqual([1]);
});

test("units of the older list open their gates once", async () => {
  await AsyncStorage.setItem("a1_ad_unlocked_units_ana", "[1, 2, 3, 4, 5]");
  await migrateLegacyUnitUnlocks("ana");
  expect(await getUnlockedAdGates("a1-units", "ana")).toEqual([1, 2, 3]);
  await AsyncStorage.setItem("a1_ad_unlocked_units_ana", "[9]");
  await migrateLegacyUnitUnlocks("ana");
  expect(await getUnlockedAdGates("a1-units", "ana")).toEqual([1, 2, 3]);
});
