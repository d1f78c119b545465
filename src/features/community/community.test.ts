import type { Timestamp } from "firebase/firestore";

import { isLong } from "./contentLength";
import { inAppPath, publicName } from "./publicProfile";
import { formatClock, formatTime } from "./times";

const NOW = new Date(2026, 2, 5, 12).getTime();
const timeOf = (date: Date) => ({ toDate: () => date }) as Timestamp;

test.each([
  [undefined, ""],
  [-60_000, "Ahora"],
  [59_999, "Ahora"],
  [60_000, "1m"],
  [3_599_999, "59m"],
  [3_600_000, "1h"],
  [86_399_999, "23h"],
  [86_400_000, "04/03"],
])("%p ms ago reads %p", (ago, label) => {
  jest.spyOn(Date, "now").mockReturnValue(NOW);
  expect(formatTime(ago === undefined ? null : timeOf(new Date(NOW - ago)))).toBe(label);
});

test.each([
  [new Date(2026, 2, 5, 0, 5), "00:05"],
  [new Date(2026, 2, 4, 23, 55), "04/03 23:55"],
])("on the fifth of March %p reads %p in the room", (written, label) => {
  jest.useFakeTimers({ now: NOW });
  expect(formatClock(timeOf(written), "es-ES")).toBe(label);
  jest.useRealTimers();
});

test.each([
  [{ firstName: "Ana", lastName: "", name: "Otra" }, "Ana"],
  [{ lastName: "Ruiz" }, "Ruiz"],
  [{ firstName: "Ana", lastName: "Ruiz" }, "Ana Ruiz"],
  [{ name: "Ana R." }, "Ana R."],
  [{ firstName: " ", name: "Ana R." }, "Usuario"],
  [{}, "Usuario"],
])("%p is shown as %p", (member, name) => expect(publicName(member)).toBe(name));

test.each([
  ["/(tabs)/ChatScreen", "/(tabs)/ChatScreen"],
  [["/ForumScreen", "https://evil.example"], "/ForumScreen"],
  ["https://evil.example", "/"],
  ["//evil.example", "/"],
  ["/\\evil.example", "/"],
  ["javascript:alert(1)", "/"],
  ["", "/"],
  [undefined, "/"],
])("back to %p leads to %p", (returnTo, path) => expect(inAppPath(returnTo)).toBe(path));

test.each([
  ["a".repeat(140), false],
  ["a".repeat(141), true],
  ["dos\nlíneas", true],
])("long content", (content, long) => expect(isLong(content)).toBe(long));
