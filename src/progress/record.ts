import { B1_CLASSES } from "@/content/b1/classes";
import { B2_CLASSES } from "@/content/b2/classes";
import { A1, A2 } from "@/content/lessons/course";

export type LevelCode = "A1" | "A2" | "B1" | "B2";

export type LevelProgress = {
  unlocked: boolean;
  /** Entry i is unit i + 1. A later version of the app may have stored more units than this one knows. */
  unitsCompleted: boolean[];
  oralPassed: boolean;
  writtenPassed: boolean;
  /** Both parts of the final exam are passed. Only a reset takes it back. */
  diplomaReady: boolean;
};

export type UserProgress = Record<LevelCode, LevelProgress>;

export const LEVEL_CONFIG: Record<LevelCode, { units: number }> = {
  A1: { units: A1.units.length },
  A2: { units: A2.units.length },
  B1: { units: B1_CLASSES.length },
  B2: { units: B2_CLASSES.length },
};

const LEVELS = Object.keys(LEVEL_CONFIG) as LevelCode[];

/** The level that a diploma opens. */
const NEXT_LEVEL: Partial<Record<LevelCode, LevelCode>> = { A1: "A2", B1: "B2" };

export const createLevelProgress = (units: number): LevelProgress => ({
  unlocked: false,
  unitsCompleted: Array<boolean>(units).fill(false),
  oralPassed: false,
  writtenPassed: false,
  diplomaReady: false,
});

function buildProgress(levelOf: (level: LevelCode) => LevelProgress): UserProgress {
  const progress = Object.fromEntries(LEVELS.map((level) => [level, levelOf(level)])) as UserProgress;
  return { ...progress, A1: { ...progress.A1, unlocked: true } };
}

const freshLevel = (level: LevelCode) => createLevelProgress(LEVEL_CONFIG[level].units);

export const createDefaultProgress = () => buildProgress(freshLevel);

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

function ensureLevelShape(stored: { [field in keyof LevelProgress]?: unknown }, units: number): LevelProgress {
  const list = Array.isArray(stored.unitsCompleted) ? stored.unitsCompleted : [];
  const oralPassed = Boolean(stored.oralPassed);
  const writtenPassed = Boolean(stored.writtenPassed);
  return {
    unlocked: Boolean(stored.unlocked),
    unitsCompleted: Array.from({ length: Math.max(units, list.length) }, (_, unit) => list[unit] ?? false),
    oralPassed,
    writtenPassed,
    diplomaReady: Boolean(stored.diplomaReady) || (oralPassed && writtenPassed),
  };
}

export function normalizeProgress(stored: unknown): UserProgress {
  const levels = isObject(stored) ? stored : {};
  return buildProgress((level) => {
    const found = levels[level];
    return isObject(found) ? ensureLevelShape(found, LEVEL_CONFIG[level].units) : freshLevel(level);
  });
}

function mergeProgress(one: UserProgress, other: UserProgress): UserProgress {
  return buildProgress((level) => {
    const [a, b] = [one[level], other[level]];
    const units = Math.max(a.unitsCompleted.length, b.unitsCompleted.length);
    return {
      unlocked: a.unlocked || b.unlocked,
      unitsCompleted: Array.from({ length: units }, (_, i) => a.unitsCompleted[i] || b.unitsCompleted[i] || false),
      oralPassed: a.oralPassed || b.oralPassed,
      writtenPassed: a.writtenPassed || b.writtenPassed,
      diplomaReady: a.diplomaReady || b.diplomaReady,
    };
  });
}

/** What can happen to a record. Plain data, so that a change can wait on the device until the cloud has it. */
export type ProgressChange =
  | { type: "unlock" | "oral" | "written" | "resetLevel"; level: LevelCode }
  | { type: "unit"; level: LevelCode; unit: number }
  | { type: "merge"; record: unknown }
  | { type: "resetAll" };

/** Applying a change a second time alters nothing, so it may be repeated on another copy of the record. */
export function applyChange(progress: UserProgress, change: ProgressChange): UserProgress {
  switch (change.type) {
    case "unlock":
      return updateLevel(progress, change.level, { unlocked: true });
    case "oral":
      return updateLevel(progress, change.level, { oralPassed: true });
    case "written":
      return updateLevel(progress, change.level, { writtenPassed: true });
    case "unit":
      return updateLevel(progress, change.level, {
        unitsCompleted: progress[change.level].unitsCompleted.map((done, unit) => done || unit === change.unit),
      });
    case "resetLevel":
      return { ...progress, [change.level]: createDefaultProgress()[change.level] };
    case "merge":
      return mergeProgress(progress, normalizeProgress(change.record));
    case "resetAll":
      return createDefaultProgress();
  }
}

function updateLevel(progress: UserProgress, level: LevelCode, earned: Partial<LevelProgress>): UserProgress {
  const changed = ensureLevelShape({ ...progress[level], ...earned }, LEVEL_CONFIG[level].units);
  const updated = { ...progress, [level]: changed };
  const next = NEXT_LEVEL[level];
  if (next && changed.diplomaReady) updated[next] = { ...updated[next], unlocked: true };
  return updated;
}
