import { findFault, readDay } from "./reachable";

const form = { email: "grace@example.org", phone: "799 000 000" };

test.each([
  ["grace@example.org", true],
  [" Grace.O'Neil+cita@mail.uni.example.co.uk ", true],
  ["josé@correo.españa.es", true],
  ["grace@", false],
  ["grace@example", false],
  ["grace@example.", false],
  ["grace@gmail,com", false],
  ["grace @example.org", false],
  ["a@example.org, b@example.org", false],
])("mail to %j: %s", (address, right) => expect(findFault({ ...form, email: address }) === null).toBe(right));

test.each([
  ["799 000 000", true],
  ["+34 976-00-00-00", true],
  ["0034600000000", true],
  ["٦٠٠ ١٢٣ ٤٥٦", true],
  ["۶۰۰۱۲۳۴۵۶", true],
  ["\u2066+212 612 345 678\u2069", true],
  ["+33 (0)6 12 34 56 78", true],
  ["00 380 44 123 4567", true],
  ["212612345678", true],
  ["+376 312 345", true],
  ["x", false],
  ["", false],
  ["600 12 34 5", false],
  ["+34 600 12 34 5", false],
  ["0612345678", false],
  ["123456789", false],
  ["600123456 mañanas", false],
])("a call to %j: %s", (number, right) => expect(findFault({ ...form, phone: number }) === null).toBe(right));

test.each([
  ["29/02/2028", true],
  ["5/3/2027", true],
  ["٢٥/١٢/٢٠٢٦", true],
  ["29/02/2027", false],
  ["99/99/2020", false],
  ["00/01/2027", false],
  ["01/01/0027", false],
  ["25/12", false],
])("%s is a day: %s", (text, right) => expect(readDay(text) !== null).toBe(right));

test("the refusal names the field, and today is not past", () => {
  const lateAtNight = new Date(2026, 11, 25, 23, 59);
  const fault = (changes: object) => findFault({ ...form, ...changes }, lateAtNight);
  expect([{}, { date: "25/12/2026" }, { date: "01/01/2027" }].map(fault)).toEqual([null, null, null]);
  expect(fault({ email: "grace@" })).toContain("correo");
  expect(fault({ phone: "x" })).toContain("teléfono");
  for (const date of ["24/12/2026", "99/99/2020", ""]) expect(fault({ date })).toContain("fecha");
});
