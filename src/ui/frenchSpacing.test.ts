import { keepPunctuation } from "./frenchSpacing";

it("ties French punctuation to its word and leaves other blanks alone", () => {
  const shown = keepPunctuation("Ana : « Me gusta » ! Et toi ?");
  expect(shown.replace(/\u00a0/g, "_")).toBe("Ana_: «_Me gusta_»_! Et toi_?");
});

it("keeps a Spanish quote in an Arabic line together", () => {
  const shown = keepPunctuation("ابحث عن «Me gusta» في الحوار");
  expect(shown.replace(/\u00a0/g, "_")).toBe("ابحث عن «Me_gusta» في الحوار");
});
