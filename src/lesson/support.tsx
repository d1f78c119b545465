import { useMemo } from "react";
import { StyleSheet, type StyleProp, type TextStyle } from "react-native";

import { isSimpleCourseVariant, type SchoolVariant } from "@/content/schoolCopy";
import type { SupportTexts } from "@/content/translated";
import { useSupportLanguage } from "@/ui/supportLanguage";
import { SupportText } from "@/ui/SupportText";
import { keepPunctuation } from "@/ui/typography";

import { supportLanguageOf, useSchoolLocale } from "./SchoolLocaleProvider";

/** A bundle may lack a language; its text is then empty, never that of another language. */
type Bundle = Partial<SupportTexts>;

export function pickLocalized(variant: SchoolVariant, bundle: Bundle): string {
  return bundle[supportLanguageOf(variant)] ?? "";
}

/** Everything a lesson needs to put the learner's language beside the Spanish text. */
export function useLessonSupport() {
  const { variant, copy } = useSchoolLocale();
  const lang = supportLanguageOf(variant);
  const pick = useMemo(() => (bundle: Bundle) => pickLocalized(variant, bundle), [variant]);
  return {
    variant,
    lang,
    pick,
    isRtl: lang === "ar",
    simpleCourse: isSimpleCourseVariant(variant),
    hubRoute: copy.hubRoute,
  };
}

type Props = { bundle: Bundle; style?: StyleProp<TextStyle> };

export function LessonSupportText({ bundle, style }: Props) {
  const arabic = useSupportLanguage() === "ar";
  return <SupportText text={bundle} align={arabic ? "right" : "center"} style={style} />;
}

export function GrammarSupportText({ bundle, style }: Props) {
  return <SupportText text={bundle} style={[styles.grammar, style]} />;
}

/** Arabic letters that fit on one line of a small phone. */
const SHORT = 34;

/**
 * Arabic within a Spanish line keeps its own order, its full stop at its own end. A short text moves to the next
 * line as a whole: broken, its beginning would stand at the right of one line and its end at the left of the next.
 */
const isolated = ({ ar = "", ...others }: Bundle): Bundle => ({
  ...others,
  ar: ar && `\u2067${ar.length <= SHORT ? ar.replaceAll(" ", "\u00a0") : ar}\u2069`,
});

/** Stands inside a Spanish line. */
export function InlineSupport({ bundle, style }: Props) {
  return <SupportText inline text={isolated(bundle)} style={style} />;
}

/** Follows a Spanish term or sentence inside its line. */
export function GrammarInlineSupport({ bundle, style }: Props) {
  return (
    <>
      {" "}
      <InlineSupport bundle={bundle} style={[styles.inline, style]} />
    </>
  );
}

/** The bare text, for a text element of the caller. */
export function GrammarSupportLabel({ bundle }: { bundle: Bundle }) {
  return keepPunctuation(useLessonSupport().pick(bundle));
}

const styles = StyleSheet.create({
  grammar: { color: "#000", marginBottom: 16 },
  inline: { fontSize: 16, fontStyle: "italic", color: "#8a6800" },
});
