import { examA1 } from "./a1";
import { examA2 } from "./a2";
import { examB1 } from "./b1";
import { examB2 } from "./b2";

test.each([examA1, examA2, examB1, examB2])("$level asks questions when the device's store is full", (exam) => {
  const opened = exam.withoutMemory(null, "ar");
  const again = exam.withoutMemory(opened, "ar");
  for (const { questions } of [opened, again]) {
    expect(questions.length).toBeGreaterThanOrEqual(20);
    expect(new Set(questions.map(({ key }) => key)).size).toBe(questions.length);
  }
});
