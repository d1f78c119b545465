const NO_BREAK_SPACE = "\u00a0";

/** For display: keeps French "?", "!", ":", ";" and « » on the line of the word they belong to. */
export const keepPunctuation = (text: string) =>
  text.replace(/ (?=[?!:;»])/g, NO_BREAK_SPACE).replace(/« /g, `«${NO_BREAK_SPACE}`);
