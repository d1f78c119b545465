import AsyncStorage from "@react-native-async-storage/async-storage";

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

function parseNumbers(stored: string | null, smallest: number): number[] {
  try {
    const list: unknown = JSON.parse(stored || "[]");
    if (!Array.isArray(list)) return [];
    return list.filter((entry): entry is number => typeof entry === "number" && entry >= smallest);
  } catch {
    return [];
  }
}

async function readUnlocked(key: string): Promise<number[]> {
  return parseNumbers(await AsyncStorage.getItem(key), 1);
}

/** For display: a list that cannot be read counts as empty. */
export async function getUnlockedAdGates(scope: AdGateScope, userId: string | null): Promise<number[]> {
  return readUnlocked(keyOf(KEY_PREFIXES[scope], userId)).catch(() => []);
}

/** Fails without writing when the list cannot be read, so that earlier unlocks are never lost. */
export async function unlockAdGate(scope: AdGateScope, gateId: number, userId: string | null): Promise<void> {
  if (gateId < 1) return;
  const key = keyOf(KEY_PREFIXES[scope], userId);
  const unlocked = await readUnlocked(key);
  if (unlocked.includes(gateId)) return;
  await AsyncStorage.setItem(key, JSON.stringify([...unlocked, gateId].sort((a, b) => a - b)));
}

/** Converts, once, the older list of A1 units that were unlocked one by one. */
export async function migrateLegacyUnitUnlocks(userId: string | null): Promise<void> {
  const marker = keyOf("ad_gate_legacy_units_migrated", userId);
  if ((await AsyncStorage.getItem(marker)) === "true") return;
  try {
    const units = parseNumbers(await AsyncStorage.getItem(keyOf("a1_ad_unlocked_units", userId)), 2);
    for (const gateId of new Set(units.map((unit) => getGateIdForClassIndex(unit - 1)))) {
      if (gateId) await unlockAdGate("a1-units", gateId, userId);
    }
  } catch {
    // An unreadable old list converts to nothing.
  }
  await AsyncStorage.setItem(marker, "true");
}
