/** The languages that stand beside the Spanish text. */
export type SupportLanguage = "ar" | "fr" | "en";

/** One support text in all its languages. */
export type SupportBundle = Record<SupportLanguage, string>;

/** One row of a lesson: the Spanish text with its support text. */
export type SupportedText = { es: string; support: SupportBundle };

export type DialogLine = SupportedText & { person: string };

/** `audio` is the plain Spanish sentence that is read aloud. */
export type GrammarExample = SupportedText & { audio: string };

export type GrammarBlock = {
  titleEs: string;
  titleSupport: SupportBundle;
  examples: GrammarExample[];
};
