import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from "react-native";

import { GREY } from "./colors";
import { TEXT } from "./scale";
import { useSupportLanguage, type SupportLanguage } from "./supportLanguage";
import { keepPunctuation } from "./typography";

/** Arabic letters are drawn lower than Latin ones of the same size. */
const ARABIC_SCALE = 1.15;
const SMALLEST = 14;

/** Android takes the direction of each line from its first strong character, whatever the style says. */
const RIGHT_TO_LEFT_MARK = Platform.OS === "android" ? "\u200f" : "";

type Props = Omit<TextProps, "children"> & {
  /** The text in the learner's languages (a `Translated` fits), or in `lang` alone. */
  text: Partial<Record<SupportLanguage, string>> | string;
  /** Begins the line in bold. */
  lead?: string;
  leadColor?: string;
  /** For a line whose language is fixed. Without it, the learner's. */
  lang?: SupportLanguage;
  /** "start" is the right edge for Arabic, the left one for French and English. */
  align?: "start" | "center" | "left" | "right";
  /** Goes on inside the line of another text. */
  inline?: boolean;
};

/**
 * A line in the learner's language, with its direction, its voice in a screen reader, and a size at which
 * Arabic reads as large as the Latin text beside it: `style` names the Latin size.
 * Draws nothing where the language has no text.
 */
export function SupportText({ text, lead, leadColor, lang, align = "start", inline = false, style, ...rest }: Props) {
  const learners = useSupportLanguage();
  const language = lang ?? learners;
  const line = typeof text === "string" ? text : text[language];
  if (!line) return null;

  const arabic = language === "ar";
  const { fontSize = TEXT.body.fontSize, ...look } = (StyleSheet.flatten(style) ?? {}) as TextStyle;
  const size = Math.max(SMALLEST, Math.round(fontSize * (arabic ? ARABIC_SCALE : 1)));
  return (
    <Text
      // The browser's name for the language, then the phone's.
      {...{ lang: language }}
      accessibilityLanguage={language}
      style={[
        !inline && { color: GREY, textAlign: align === "start" ? (arabic ? "right" : "left") : align },
        look,
        { fontSize: size, writingDirection: arabic ? "rtl" : "ltr" },
        // Arabic has no italics: a browser would only slant its letters.
        arabic && { fontStyle: "normal" },
        !inline && { lineHeight: Math.round(size * (arabic ? 1.55 : 1.4)) },
      ]}
      {...rest}
    >
      {arabic ? RIGHT_TO_LEFT_MARK : ""}
      {lead ? <Text style={[styles.lead, leadColor ? { color: leadColor } : null]}>{lead}</Text> : null}
      {arabic ? keepPunctuation(line).replaceAll("\n", `\n${RIGHT_TO_LEFT_MARK}`) : keepPunctuation(line)}
    </Text>
  );
}

const styles = StyleSheet.create({ lead: { fontWeight: "700" } });
