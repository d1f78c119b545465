import {
  extractCountry,
  extractName,
  fillPlaceholders,
  hasKeywords,
  matchesInOrder,
  normalize,
  toArabicPronunciation,
} from "./language";

test.each([
  ["hola", "ولا"],
  ["¿Cómo estás?", "كومو يستاس؟"],
  ["chico", "تشيكو"],
  ["calle", "كايي"],
  ["perro", "بيرو"],
  ["queso", "كيسو"],
  ["guerra", "غيرا"],
  ["seguir", "سيغير"],
  ["gente", "خينتي"],
  ["JEFE", "خيفي"],
  ["España", "يسبانيا"],
  ["Un examen en México", "ون يكسامين ين ميخيكو"],
  ["Espan\u0303a", "يسبانيا"],
  ["zapato", "ساباتو"],
  ["  Son 25\n euros. ", "سون 25 يوروس."],
  ["¿Dónde vives, {{NAME}}?", "دوندي بيبيس، {{name}}؟"],
  ["Sí, entendido. Vamos a practicar.", "سي، ينتينديدو. باموس ا براكتيكار."],
  [undefined, ""],
])("%s sounds %s", (spanish, arabic) => {
  expect(toArabicPronunciation(spanish)).toBe(arabic);
});

test("an answer is compared without accents, capitals and signs", () => {
  expect(normalize(" ¡Mañana,  a las 8! ")).toBe("manana a las 8");
  expect(normalize(null)).toBe("");
});

test.each([
  ["Tengo treinta AÑOS.", { expected: ["tengo", "años"], minMatches: 2 }, true],
  ["Tengo treinta", { expected: ["tengo", "años"], minMatches: 2 }, false],
  ["casi", { expected: ["si", "no"] }, true],
  ["hola", { expected: [] }, false],
  ["hola", { expected: ["¡!"] }, true],
  ["yo y tú", { expected: ["yo", "tu"], matchOrder: true, minMatches: 1 }, true],
  ["tú y yo", { expected: ["yo", "tu"], matchOrder: true, minMatches: 1 }, false],
])("%s against %j: %s", (answer, step, right) => {
  expect(hasKeywords(answer, step)).toBe(right);
});

test("a keyword in order begins after the one before", () => {
  expect(matchesInOrder("ella", ["el", "ella"])).toBe(false);
  expect(matchesInOrder("él, ella", ["el", "¡!", "ella"])).toBe(true);
});

test.each([
  ["me llamo samir", "Samir"],
  ["Hola, mi nombre es lina. ¿Y tú?", "Lina"],
  ["me llamo lina y soy de siria", "Lina y soy de siria"],
  ["samir", ""],
  ["soy ", ""],
])("the name in %s: %s", (answer, name) => {
  expect(extractName(answer)).toBe(name);
});

test.each([
  ["soy de marruecos", "Marruecos"],
  ["vengo de de siria, claro", "Siria"],
  ["De Senegal", "Senegal"],
  ["marruecos", ""],
])("the country in %s: %s", (answer, country) => {
  expect(extractCountry(answer)).toBe(country);
});

test("placeholders take what was said, letter by letter", () => {
  expect(fillPlaceholders("{{NAME}} de {{country}}", "$& Lina", null)).toBe("$& Lina de tu país");
  expect(fillPlaceholders("Hola, {{name}}", null)).toBe("Hola, amigo");
});
