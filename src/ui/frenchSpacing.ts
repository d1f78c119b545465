import { isRightToLeft } from "./direction";

const NO_BREAK_SPACE = "\u00a0";
const WORD_JOINER = "\u2060";

/** A few words that an Arabic line quotes in Spanish. Broken over two lines they would read in the wrong order. */
const SHORT_QUOTE = /«[^»]{1,24}»/g;

/** "Comment t’appelles-tu ?" */
const ASKED_PRONOUN = /-(?=(?:tu|vous|ils?|elles?|on)\b)/g;

/** For display: keeps French "?", "!", ":", ";", « » and a pronoun after its verb on the line of their word. */
export const keepPunctuation = (text: string) =>
  isRightToLeft(text)
    ? text.replace(SHORT_QUOTE, (quote) => quote.replaceAll(" ", NO_BREAK_SPACE))
    : text
        .replace(/ (?=[?!:;»])/g, NO_BREAK_SPACE)
        .replace(/« /g, `«${NO_BREAK_SPACE}`)
        .replace(ASKED_PRONOUN, `-${WORD_JOINER}`);
