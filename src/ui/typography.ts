import { hasArabic, isRightToLeft } from "./direction";

const NO_BREAK_SPACE = "\u00a0";
const WORD_JOINER = "\u2060";

const QUOTE = /«([^»]+)»/g;

/** Up to this length a quote in an Arabic line stays on one line: broken it would read in the wrong order. */
const SHORT = 24;

/** Spanish quoted in an Arabic line keeps its own order: "-ar" its hyphen in front, "¿Qué?" its marks. */
function quoteInArabic(quote: string, words: string) {
  const whole = words.length <= SHORT ? words.replaceAll(" ", NO_BREAK_SPACE) : words;
  return isRightToLeft(words) ? `«${whole}»` : `«\u2066${whole}\u2069»`;
}

/** "Comment t’appelles-tu ?" */
const ASKED_PRONOUN = /-(?=(?:tu|vous|ils?|elles?|on)\b)/g;

/** "-ar" */
const ENDING = /(^|[^\p{L}\p{N}])-(?=\p{L})/gu;

/** "EX-26", not a part of a link */
const FORM_NUMBER = /(^|[\s(])([A-Z]+)-(?=\d)/g;

/** For display: the hyphen of an ending stays on its line. */
export const keepEndings = (text: string) => text.replace(ENDING, `$1-${WORD_JOINER}`);

const GROUPED_NUMBER = new RegExp(
  [
    // Behind a Latin letter, as in a link, everything but Arabic digits keeps its order.
    "[a-z][^\\p{Script=Arabic}٠-٩\\n\\u2069]*",
    // Arabic reads times and prices from the right.
    "#+(?:[:.,]#+)+",
    // "+212 6 12 34 56 78", "3+1+1"
    "(#*(?:\\+#+)+(?:[ /-]#+(?![:.,]?#))*",
    // "1 200" and "1 200,50", as prices are written in French
    "#{1,3}(?: #{3})+(?:,#+)?(?![ /:.,-]?#)",
    // "600 123 456", "00212 6 12 34 56 78", "06-12-34-56-78", "0612-345678"; not "18-65"
    "#{2,}(?:(?:[ /-]#+(?![:.,]?#))+[ /-]#{2,}(?![:.,]?#)| #{2,}(?![:.,]?#)|-#{5,}))",
    // Tried again from each of its digits, one long number would hold up everybody's phone.
    "#+",
  ]
    .join("|")
    .replace(/#/g, "\\p{Nd}"),
  "giu",
);

/**
 * For display: a telephone number behind Arabic words, whose groups would otherwise stand in reverse order, also where
 * the line begins with a Latin name.
 */
export const keepNumbers = (text: string) =>
  hasArabic(text)
    ? text.replace(GROUPED_NUMBER, (part, number?: string) =>
        number ? `\u2066${number.replaceAll(" ", NO_BREAK_SPACE)}\u2069` : part,
      )
    : text;

/** For display: keeps French "?", "!", ":", ";", « » and a pronoun after its verb on the line of their word. */
export const keepPunctuation = (text: string) =>
  isRightToLeft(text)
    ? keepNumbers(keepEndings(text).replace(FORM_NUMBER, `$1$2-${WORD_JOINER}`).replace(QUOTE, quoteInArabic))
    : keepEndings(text)
        .replace(/ (?=[?!:;»])/g, NO_BREAK_SPACE)
        .replace(/« /g, `«${NO_BREAK_SPACE}`)
        .replace(ASKED_PRONOUN, `-${WORD_JOINER}`);
