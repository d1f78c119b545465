import { readdirSync, readFileSync } from "node:fs";

import { alertsOf } from "./alerts";
import { A1, A2 } from "./course";
import { guideOf, robotDialogOf, type Unit } from "./unit";
import { unitTexts } from "./unitTexts";
import { UNIT_ROBOT_DIALOGS_RAW } from "../a1/robotDialogs";

const numbersIn = (folder: string, name: RegExp) =>
  readdirSync(folder)
    .flatMap((file) => name.exec(file)?.slice(1).map(Number) ?? [])
    .sort((a, b) => a - b);

it.each([A1, A2])("each unit of $level in the list has its texts and its address, and no other has", (course) => {
  const texts = `src/content/${course.level.toLowerCase()}`;
  const addresses = `app${course.hub}/clases`;
  const { units } = course;
  expect({
    units,
    texts: numbersIn(texts, /^unidad(\d+)\.ts$/),
    addresses: numbersIn(addresses, /^Unidad(\d+)\.tsx$/),
  }).toEqual({ units: units.map((_, index) => index + 1), texts: units, addresses: units });
  for (const number of units) {
    expect(unitTexts<{ number: number }>(course)[number - 1].number).toBe(number);
    const address = readFileSync(`${addresses}/Unidad${number}.tsx`, "utf8");
    expect(address).toContain(`/${course.level.toLowerCase()}/unidad${number}"`);
  }
});

it("each unit of A1 has its dialogue with the robot teacher", () => {
  expect(UNIT_ROBOT_DIALOGS_RAW.map(({ id }) => id)).toEqual(A1.units.map(robotDialogOf));
});

it("the last unit leads to the exam; once another follows, it leads on to that one", () => {
  const last = unitTexts<Unit>(A1).at(-1)!;
  const longer = { ...last, course: { ...A1, units: [...A1.units, last.number + 1] } };
  expect([last, longer].map((unit) => alertsOf(unit).finished.to)).toEqual([A1.exam, A1.unit(last.number + 1)]);
  expect([last, longer].map((unit) => /última unidad/.test(guideOf(unit, "welcome")!.es))).toEqual([true, false]);
});
