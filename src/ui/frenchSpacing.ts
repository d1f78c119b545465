import { isRightToLeft } from "./direction";

const NO_BREAK_SPACE = "\u00a0";

/** A few words that an Arabic line quotes in Spanish. Broken over two lines they would read in the wrong order. */
const SHORT_QUOTE = /«[^»]{1,24}»/g;

/** For display: keeps French "?", "!", ":", ";" and « » on the line of the word they belong to. */
export const keepPunctuation = (text: string) =>
  isRightToLeft(text)
    ? text.replace(SHORT_QUOTE, (quote) => quote.replaceAll(" ", NO_BREAK_SPACE))
    : text.replace(/ (?=[?!:;»])/g, NO_BREAK_SPACE).replace(/« /g, `«${NO_BREAK_SPACE}`);
