import { storedList } from "@/device/storedList";

const KEY_PREFIXES = {
  "a1-units": "ad_gate_a1_units_v2",
  "robot-dialogs": "ad_gate_robot_dialogs",
  "robot-grammar": "ad_gate_robot_grammar",
  "hub-cv": "ad_gate_hub_cv",
  "hub-games": "ad_gate_hub_games",
};

/** A list of classes with its own gates. */
export type AdGateScope = keyof typeof KEY_PREFIXES;

const listOf = (scope: AdGateScope, userId: string | null) =>
  storedList<number>(`${KEY_PREFIXES[scope]}_${userId ?? "guest"}`);

const gatesIn = (list: unknown[]) => list.filter((entry): entry is number => typeof entry === "number" && entry >= 1);

/** For display: a list that cannot be read counts as empty. */
export async function getUnlockedAdGates(scope: AdGateScope, userId: string | null): Promise<number[]> {
  try {
    return gatesIn(await listOf(scope, userId).read());
  } catch {
    return [];
  }
}

/** Fails without writing when the list cannot be read, so that earlier unlocks are never lost. */
export async function unlockAdGate(scope: AdGateScope, gateId: number, userId: string | null): Promise<void> {
  const list = listOf(scope, userId);
  if ((await list.read()).includes(gateId)) return;
  await list.change((stored) => [...gatesIn(stored), gateId].sort((a, b) => a - b));
}
