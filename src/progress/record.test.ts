import { applyChange, createDefaultProgress, normalizeProgress, type ProgressChange } from "./record";

const fresh = createDefaultProgress();
const after = (...changes: ProgressChange[]) => changes.reduce(applyChange, fresh);

/** The flags of a level whose first and third unit are finished. */
const firstAndThird = fresh.A2.unitsCompleted.map((_, unit) => unit === 0 || unit === 2);
/** As a later version stores it, with more units. */
const longer = Array(fresh.A1.unitsCompleted.length + 2).fill(true);

test("a stored record gets the form of its levels", () => {
  const lists = normalizeProgress({
    A1: { unlocked: false, unitsCompleted: longer },
    A2: { unitsCompleted: [true, null, true], diplomaReady: true },
    B1: { oralPassed: 1, writtenPassed: "yes" },
    B2: [true],
    C1: {},
  });
  expect(lists).toEqual({
    A1: { ...fresh.A1, unlocked: true, unitsCompleted: longer },
    A2: { ...fresh.A2, unitsCompleted: firstAndThird, diplomaReady: true },
    B1: { ...fresh.B1, oralPassed: true, writtenPassed: true, diplomaReady: true },
    B2: fresh.B2,
  });
  for (const broken of [undefined, null, 5, "text", true, [lists]]) expect(normalizeProgress(broken)).toEqual(fresh);
});

test.each(["A1", "A2", "B1", "B2"] as const)("both parts of the %s exam make its diploma", (level) => {
  const next = { A1: "A2", A2: "B1", B1: "B2", B2: "B2" }[level] as "A2" | "B1" | "B2";
  const oral = after({ type: "oral", level });
  expect([oral[level].diplomaReady, oral[next].unlocked]).toEqual([false, false]);
  const both = applyChange(oral, { type: "written", level });
  expect([both[level].diplomaReady, both[next].unlocked]).toEqual([true, level === "A1" || level === "B1"]);
});

test("a diploma opens the next level at every change, not at loading", () => {
  const stored = normalizeProgress({ A1: { diplomaReady: true }, A2: { unlocked: false } });
  expect(stored.A2.unlocked).toBe(false);
  const reset = applyChange(applyChange(stored, { type: "unlock", level: "A2" }), { type: "resetLevel", level: "A2" });
  expect(reset.A2.unlocked).toBe(false);
  expect(applyChange(reset, { type: "unit", level: "A1", unit: 0 }).A2.unlocked).toBe(true);
});
