import { keepNumbers, keepPunctuation } from "./typography";

it("ties French punctuation to its word and leaves other blanks alone", () => {
  const shown = keepPunctuation("Ana : « Me gusta » ! Et toi ?");
  expect(shown.replace(/\u00a0/g, "_")).toBe("Ana_: «_Me gusta_»_! Et toi_?");
});

it.each([
  ["ابحث عن «Me gusta» في الحوار", "ابحث عن «[Me_gusta]» في الحوار"],
  ["النهاية «-ar»", "النهاية «[-~ar]»"],
  ["تعني «من أين»", "تعني «من_أين»"],
  ["المطبوع EX-26 خلال شهرين", "المطبوع EX-~26 خلال شهرين"],
])("keeps Spanish in an Arabic line together and in its own order: %s", (line, expected) => {
  const shown = keepPunctuation(line);
  expect(
    shown
      .replace(/\u00a0/g, "_")
      .replace("\u2060", "~")
      .replace("\u2066", "[")
      .replace("\u2069", "]"),
  ).toBe(expected);
});

it.each([
  ["رقمي 600 123 456 في 2026", "رقمي [600_123_456] في 2026"],
  ["اتصل على +34 600 123 456.", "اتصل على [+34_600_123_456]."],
  ["رقمي +212 6 12 34 56 78", "رقمي [+212_6_12_34_56_78]"],
  ["رقمي 00212 6 12 34 56 78", "رقمي [00212_6_12_34_56_78]"],
  ["٦٠٠ ١٢٣ ٤٥٦", "[٦٠٠_١٢٣_٤٥٦]"],
  ["رقمي 06-12-34-56-78", "رقمي [06-12-34-56-78]"],
  ["أبحث عن شقة 3+1+1 في مدريد", "أبحث عن شقة [3+1+1] في مدريد"],
  ["رقمي 0612-345678", "رقمي [0612-345678]"],
  ["رقمي 600 123 456 9:00-14:00", "رقمي [600_123_456] 9:00-14:00"],
  ["حسابي ES91 2100 0418", "حسابي ES91 2100 0418"],
  ["موعدك 15/01 10:30.", "موعدك 15/01 10:30."],
  ["ساعات 09:00 - 14:00 16:00 - 20:00", "ساعات 09:00 - 14:00 16:00 - 20:00"],
  ["السعر 10,50 12,75", "السعر 10,50 12,75"],
  ["القانون https://example.org/2026-12-26/ley", "القانون https://example.org/2026-12-26/ley"],
  ["الكراء 1 200,50 €", "الكراء [1_200,50] €"],
  ["من 18-65 سنة", "من 18-65 سنة"],
  ["@Youssef رقمي 600 123 456", "@Youssef رقمي [600_123_456]"],
  ["Mi número es 600 123 456", "Mi número es 600 123 456"],
  ["الأعداد 1 2 3", "الأعداد 1 2 3"],
])("keeps the groups of a telephone number in order: %s", (line, expected) => {
  const shown = keepNumbers(line).replace(/\u00a0/g, "_");
  expect(shown.replace("\u2066", "[").replace("\u2069", "]")).toBe(expected);
});

it("isn't held up by a message of digits only", () => {
  const begun = performance.now();
  keepNumbers(`رقم ${"1".repeat(50_000)}`);
  expect(performance.now() - begun).toBeLessThan(5_000);
});
