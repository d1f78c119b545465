import AsyncStorage from "@react-native-async-storage/async-storage";

import { storedList } from "@/device/storedList";

import { getGateIdForClassIndex } from "./classGates";

const KEY_PREFIXES = {
  "a1-units": "ad_gate_a1_units_v2",
  "robot-dialogs": "ad_gate_robot_dialogs",
  "robot-grammar": "ad_gate_robot_grammar",
  "hub-cv": "ad_gate_hub_cv",
  "hub-games": "ad_gate_hub_games",
};

/** A list of classes with its own gates. */
export type AdGateScope = keyof typeof KEY_PREFIXES;

const keyOf = (prefix: string, userId: string | null) => `${prefix}_${userId ?? "guest"}`;

const numbersFrom = (smallest: number, list: unknown[]) =>
  list.filter((entry): entry is number => typeof entry === "number" && entry >= smallest);

/** For display: a list that cannot be read counts as empty. */
export async function getUnlockedAdGates(scope: AdGateScope, userId: string | null): Promise<number[]> {
  try {
    return numbersFrom(1, await storedList(keyOf(KEY_PREFIXES[scope], userId)).read());
  } catch {
    return [];
  }
}

/** Fails without writing when the list cannot be read, so that earlier unlocks are never lost. */
export async function unlockAdGate(scope: AdGateScope, gateId: number, userId: string | null): Promise<void> {
  if (gateId < 1) return;
  const list = storedList(keyOf(KEY_PREFIXES[scope], userId));
  if ((await list.read()).includes(gateId)) return;
  await list.change((stored) => [...numbersFrom(1, stored), gateId].sort((a, b) => a - b));
}

/** Converts, once, the older list of A1 units that were unlocked one by one. */
export async function migrateLegacyUnitUnlocks(userId: string | null): Promise<void> {
  const marker = keyOf("ad_gate_legacy_units_migrated", userId);
  if ((await AsyncStorage.getItem(marker)) === "true") return;
  try {
    const units = numbersFrom(2, await storedList(keyOf("a1_ad_unlocked_units", userId)).read());
    for (const gateId of new Set(units.map((unit) => getGateIdForClassIndex(unit - 1)))) {
      if (gateId) await unlockAdGate("a1-units", gateId, userId);
    }
  } catch {
    // An unreadable old list converts to nothing.
  }
  await AsyncStorage.setItem(marker, "true");
}
