import { ADS_ENABLED } from "./settings";

/** Leading classes that belong to no gate. */
export const FREE_CLASSES_COUNT = 0;

/** One ad opens two neighbouring classes. */
const CLASSES_PER_GATE = 2;

/** Gates are numbered from 1; null for a class without one. */
export function getGateIdForClassIndex(classIndex: number): number | null {
  if (classIndex < FREE_CLASSES_COUNT) return null;
  return Math.floor((classIndex - FREE_CLASSES_COUNT) / CLASSES_PER_GATE) + 1;
}

export function getClassRangeForGateId(gateId: number, totalClasses: number) {
  const startIndex = FREE_CLASSES_COUNT + (gateId - 1) * CLASSES_PER_GATE;
  const lastIndex = Math.max(totalClasses - 1, 0);
  return { startIndex, endIndex: Math.min(startIndex + CLASSES_PER_GATE - 1, lastIndex) };
}

/** `label` names a class by its number, counted from 1. */
export function formatClassRangeLabel(
  gateId: number,
  totalClasses: number,
  label: (classNumber: number) => string,
): string {
  const { startIndex, endIndex } = getClassRangeForGateId(gateId, totalClasses);
  if (startIndex >= totalClasses) return label(totalClasses);
  if (startIndex === endIndex) return label(startIndex + 1);
  return `${label(startIndex + 1)}–${label(endIndex + 1)}`;
}

export function isClassIndexAccessible(classIndex: number, unlockedGates: number[], bypass: boolean): boolean {
  if (!ADS_ENABLED || bypass) return true;
  const gateId = getGateIdForClassIndex(classIndex);
  return gateId === null || unlockedGates.includes(gateId);
}
