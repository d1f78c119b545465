import { CONVERSATIONS, GRAMMAR_LESSONS } from "../../src/content/robot";
import { DIALOG_CLOSING } from "../../src/content/robot/screenTexts";
import type { Translated } from "../../src/content/translated";
import { closingWords } from "../../src/engines/dialogues/language";
import { Refusal, route } from "../http";

const NAME = "{{name}}";

/** What the robot teacher and the learner say in the app's own dialogues. */
const lines: Translated[] = [
  ...CONVERSATIONS.flatMap(({ steps }) => steps.flatMap(({ bot, say }) => [bot, say])),
].concat(GRAMMAR_LESSONS.flatMap(({ steps }) => steps.map(({ say }) => say)));
const bySpanish = new Map(lines.map((line) => [line.es, line]));
const withName = lines.filter(({ es }) => es.includes(NAME));

/**
 * How the robot ends a dialogue: [praise of the learner's country] title [name]. Each part stops at the sign that ends
 * it, or a stranger's text could be divided in millions of ways.
 */
const ENDING =
  /^(?:Qué bonito es ([^.]+)\. )?Has completado "([^"]+)"\. (?:([^.]+), e|E)spero que sigamos practicando juntos\.$/;

/** The sentence in one of the learners' languages, if it is one of the app's own. */
export function translate(text: string, language: string): string | undefined {
  if (!["ar", "fr", "en"].includes(language)) return undefined;
  const target = language as "ar" | "fr" | "en";
  const own = bySpanish.get(text)?.[target];
  if (own) return own;

  const ending = ENDING.exec(text);
  if (ending) {
    const [, country, title, name] = ending;
    return closingWords(DIALOG_CLOSING, target, title, name, country);
  }

  for (const line of withName) {
    const [before, after] = line.es.split(NAME);
    if (text.startsWith(before) && text.endsWith(after) && text.length > before.length + after.length)
      return line[target]?.replace(NAME, () => text.slice(before.length, text.length - after.length));
  }
  return undefined;
}

/** Stands in for a translation service that knows the app's own dialogues and nothing else. */
export const translationRoutes = [
  route("GET", /^\/translate_a\/single$/, ({ url: { searchParams } }) => {
    const text = searchParams.get("q") ?? "";
    const translation = translate(text.trim(), searchParams.get("tl") ?? "");
    if (!translation) throw new Refusal("NOT_FOUND", "Only the app's own dialogues are known");
    return [[[translation, text]], null, "es"];
  }),
];
