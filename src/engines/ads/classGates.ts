import { ADS_ENABLED } from "./settings";

/** One ad opens two neighbouring classes. */
const CLASSES_PER_GATE = 2;

/** Gates are numbered from 1. */
export const getGateIdForClassIndex = (classIndex: number) => Math.floor(classIndex / CLASSES_PER_GATE) + 1;

export const isClassIndexAccessible = (classIndex: number, unlockedGates: number[]) =>
  !ADS_ENABLED || unlockedGates.includes(getGateIdForClassIndex(classIndex));
