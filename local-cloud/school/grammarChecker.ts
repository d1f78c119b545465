import fs from "node:fs";
import path from "node:path";
import { setImmediate as nextTurn } from "node:timers/promises";
import nspell from "nspell";
import { readForm, sendJson } from "../http";
import type { Route } from "../http";

/** One finding, as LanguageTool reports it. */
export interface Match {
  message: string;
  offset: number;
  length: number;
  replacements: { value: string }[];
}

/** Looking for replacements takes long; later words are reported without. */
const wordsWithReplacements = 12;

let speller: ReturnType<typeof nspell> | undefined;

/** Read at the first check: it takes about two seconds. */
function spanish() {
  const folder = path.dirname(require.resolve("dictionary-es"));
  speller ??= nspell(fs.readFileSync(path.join(folder, "index.aff")), fs.readFileSync(path.join(folder, "index.dic")));
  return speller;
}

/** Learners write as they hear: "ablo", "kasa", "bibo" sound like the words they mean. */
const sound = (word: string) =>
  word
    .toLowerCase()
    .replace(/ch/g, "x")
    .replace(/h/g, "")
    .replace(/v/g, "b")
    .replace(/ll/g, "y")
    .replace(/g(?=[eiéí])/g, "j")
    .replace(/c(?=[eiéí])|z/g, "s")
    .replace(/qu|c/g, "k")
    .normalize("NFD")
    .replace(/\p{M}/gu, "");

function replacementsFor(word: string) {
  const soundsAlike = (other: string) => Number(sound(other) === sound(word));
  return spanish()
    .suggest(word)
    .sort((a, b) => soundsAlike(b) - soundsAlike(a))
    .map((value) => ({ value }));
}

/** A capital inside a sentence begins a name, and no dictionary knows the learners' names. */
const isName = (text: string, word: string, offset: number) =>
  /^\p{Lu}/u.test(word) && /[^\s.!?¡¿][\s¡¿]*$/.test(text.slice(0, offset));

export async function findMistakes(text: string): Promise<Match[]> {
  const replacements = new Map<string, Match["replacements"]>();
  const matches: Match[] = [];
  for (const { 0: word, index: offset } of text.matchAll(/\p{Script=Latin}+/gu)) {
    if (spanish().correct(word) || isName(text, word, offset)) continue;
    if (!replacements.has(word)) {
      replacements.set(word, replacements.size < wordsWithReplacements ? replacementsFor(word) : []);
      await nextTurn();
    }
    matches.push({
      message: `Posible error de ortografía: «${word}».`,
      offset,
      length: word.length,
      replacements: replacements.get(word) ?? [],
    });
  }
  return matches;
}

/** Stands in for a LanguageTool service: Spanish spelling only. */
export const grammarCheckerRoutes: Route[] = [
  {
    method: "POST",
    path: /^\/v2\/check$/,
    async answer({ request, response }) {
      const form = await readForm(request);
      sendJson(response, { matches: await findMistakes(form.get("text") ?? "") });
    },
  },
];
