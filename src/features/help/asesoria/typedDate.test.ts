import { typedDate } from "./typedDate";

test.each([
  ["1", "1"],
  ["12", "12/"],
  ["123", "12/3"],
  ["1205", "12/05/"],
  ["25-12-2026", "25/12/2026"],
  ["5/", "05/"],
  ["05/3/", "05/03/"],
  ["5.3.2027", "05/03/2027"],
  ["/", ""],
  ["25/12/20269", "25/12/2026"],
  ["٢٥١٢۲۰۲۶", "25/12/2026"],
])("%s", (typed, shown) => expect(typedDate(typed)).toBe(shown));

test("a mistyped digit can be erased, at the end and in the middle", () => {
  const keys = [..."27", "Backspace", "Backspace", ..."5122026"];
  const type = (date: string, key: string) => typedDate(key === "Backspace" ? date.slice(0, -1) : date + key, date);
  expect(keys.reduce(type, "")).toBe("25/12/2026");
  expect([..."5/3/2027"].reduce(type, "")).toBe("05/03/2027");
  expect([..."25/12/2026"].reduce(type, "")).toBe("25/12/2026");
  expect(typedDate("2/12/2026", "27/12/2026")).toBe("2/12/2026");
  expect(typedDate("25/12/2026", "2/12/2026")).toBe("25/12/2026");
});
