import { CONVERSATIONS } from "../../src/content/robot";
import { translate } from "./translation";

test("every line of every conversation is known in Arabic", () => {
  const lines = CONVERSATIONS.flatMap(({ steps }) => steps.flatMap(({ bot, say }) => [bot.es, say.es]));
  expect(lines.filter((line) => !translate(line.replace("{{name}}", "Lina"), "ar"))).toEqual([]);
});

test.each([
  ["Claro, me llamo Ana María.", "ar", "طبعًا، اسمي Ana María."],
  [
    'Qué bonito es Siria. Has completado "Presentación en clase". Lina, espero que sigamos practicando juntos.',
    "en",
    "What a beautiful place Siria is! You have completed “Presentación en clase”. Lina, I hope we keep practising together.",
  ],
  [
    'Has completado "Unidad 3 · Mi casa". Espero que sigamos practicando juntos.',
    "ar",
    "لقد أكملت «Unidad 3 · Mi casa». أتمنى أن نواصل التدرّب معًا.",
  ],
  ["¿Qué hora es en Madrid?", "ar", undefined],
  ["Muchas gracias por su ayuda.", "constructor", undefined],
])("%s in %s", (text, language, translation) => {
  expect(translate(text, language)).toBe(translation);
});

test("no text takes long to take apart", () => {
  const begun = performance.now();
  expect(translate(`Qué bonito es ${'a. Has completado "a". a, e'.repeat(2000)}`, "ar")).toBeUndefined();
  expect(performance.now() - begun).toBeLessThan(1000);
});
