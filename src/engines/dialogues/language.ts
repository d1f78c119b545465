import type { FullyTranslated } from "@/content/translated";

import type { DialogStep } from "./types";

/**
 * All that the robot teacher knows about words: judging an answer, finding a name in it, writing Spanish in
 * Arabic letters. The dialogue page runs this same function from its source text. So it may use nothing from
 * outside itself, and no syntax for which the compiler brings in helpers (spread, destructuring, for…of).
 */
export function teachersLanguage() {
  // Compiled for the phone, a function forgets its source unless it says this.
  "show source";

  const FIRST_ACCENT = 0x300;
  const LAST_ACCENT = 0x36f;

  function withoutAccents(text: string) {
    let plain = "";
    const letters = text.normalize("NFD");
    for (let i = 0; i < letters.length; i += 1) {
      const code = letters.charCodeAt(i);
      if (code < FIRST_ACCENT || code > LAST_ACCENT) plain += letters.charAt(i);
    }
    return plain;
  }

  /** Small letters a to z and digits, with single spaces: what remains to be compared. */
  function normalize(text?: string | null) {
    return withoutAccents((text || "").toLowerCase())
      .replace(/[^a-z0-9\s]/g, " ")
      .replace(/\s+/g, " ")
      .trim();
  }

  function matchesInOrder(answer: string, keywords: string[]) {
    const heard = normalize(answer);
    let from = 0;
    return keywords.every(function (keyword) {
      const word = normalize(keyword);
      const at = heard.indexOf(word, from);
      if (at >= 0) from = at + word.length;
      return at >= 0;
    });
  }

  function hasKeywords(answer: string, step: Pick<DialogStep, "expected" | "minMatches" | "matchOrder">) {
    const keywords = step.expected || [];
    if (step.matchOrder) return matchesInOrder(answer, keywords);
    const heard = normalize(answer);
    const found = keywords.filter(function (keyword) {
      return heard.indexOf(normalize(keyword)) >= 0;
    });
    return found.length >= (step.minMatches || 1);
  }

  function captured(value: string) {
    const text = value.trim();
    return text && text.charAt(0).toUpperCase() + text.slice(1);
  }

  /** The name in "me llamo samir, encantado"; empty when there is none. */
  function extractName(answer: string) {
    const found = /(?:me llamo|mi nombre es|soy)\s+([^.,!?\n\r]*)/i.exec(answer);
    return found ? captured(found[1]) : "";
  }

  function extractCountry(answer: string) {
    const found = /(?:soy de|vengo de|de)\s+([^.,!?\n\r]*)/i.exec(answer);
    return found ? captured(found[1].replace(/^\s*de\s+/i, "")) : "";
  }

  function fillPlaceholders(text: string | null | undefined, name?: string | null, country?: string | null) {
    return (text || "")
      .replace(/\{\{name\}\}/gi, function () {
        return name || "amigo";
      })
      .replace(/\{\{country\}\}/gi, function () {
        return country || "tu país";
      });
  }

  /** What the robot says when a dialogue is over. A country is praised and a name used where they are known. */
  function closingWords(
    rows: Record<"country" | "done" | "goOn" | "goOnWithName", FullyTranslated>,
    target: keyof FullyTranslated,
    title: string,
    name?: string | null,
    country?: string | null,
  ) {
    const words =
      (country ? rows.country[target] + " " : "") +
      rows.done[target] +
      " " +
      rows[name ? "goOnWithName" : "goOn"][target];
    return fillPlaceholders(words, name, country).replace("{{title}}", function () {
      return title;
    });
  }

  // Signs from a private area of the alphabet: no text holds them, no rule below touches them.
  const NAME = "\ue000";
  const COUNTRY = "\ue001";
  const HARD_G = "\ue002";
  const ENYE = "\ue003";

  /** In this order, each over the whole text. */
  const SPELLING: [RegExp, string][] = [
    [/[¿¡]/g, ""],
    // From here on "x" stands for the sound of "j".
    [/mexic/g, "mejic"],
    [/x/g, "ks"],
    [/ch/g, "§"],
    [/ll/g, "¤"],
    [/rr/g, "¥"],
    [/qu/g, "k"],
    [/gu(?=[ei])/g, HARD_G],
    [/g(?=[ei])/g, "x"],
    [/j/g, "x"],
    [/ñ/g, "ny"],
    [/c(?=[ei])/g, "s"],
    [/z/g, "s"],
    [/v/g, "b"],
    [/h/g, ""],
  ];

  const ARABIC: { [sign: string]: string } = {
    "§": "تش",
    "¤": "ي",
    "¥": "ر",
    "\ue000": "{{name}}",
    "\ue001": "{{country}}",
    "\ue002": "غ",
    ",": "،",
    "?": "؟",
    a: "ا",
    b: "ب",
    c: "ك",
    d: "د",
    e: "ي",
    f: "ف",
    g: "غ",
    i: "ي",
    k: "ك",
    l: "ل",
    m: "م",
    n: "ن",
    o: "و",
    p: "ب",
    q: "ك",
    r: "ر",
    s: "س",
    t: "ت",
    u: "و",
    w: "و",
    x: "خ",
    y: "ي",
  };

  /** A Spanish text as an Arabic reader would write down its sound. */
  function toArabicPronunciation(text?: string | null) {
    let spelling = (text || "")
      .toLowerCase()
      .replace(/\{\{name\}\}/g, NAME)
      .replace(/\{\{country\}\}/g, COUNTRY)
      // Taken apart, "ñ" would become "n".
      .replace(/ñ|n\u0303/g, ENYE);
    spelling = withoutAccents(spelling).replace(/\ue003/g, "ñ");
    SPELLING.forEach(function (rule) {
      spelling = spelling.replace(rule[0], rule[1]);
    });
    return spelling
      .replace(/[^\s]/g, function (sign) {
        return Object.prototype.hasOwnProperty.call(ARABIC, sign) ? ARABIC[sign] : sign;
      })
      .replace(/\s+/g, " ")
      .trim();
  }

  return {
    normalize,
    matchesInOrder,
    hasKeywords,
    extractName,
    extractCountry,
    fillPlaceholders,
    closingWords,
    toArabicPronunciation,
  };
}

const language = teachersLanguage();
export const { normalize, matchesInOrder, hasKeywords, extractName, extractCountry } = language;
export const { fillPlaceholders, closingWords, toArabicPronunciation } = language;
