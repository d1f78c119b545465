import type { StyleProp, TextStyle } from "react-native";
import { StyleSheet } from "react-native";

import type { SupportTexts } from "@/content/translated";
import { GREEN } from "@/ui/colors";
import { SupportText } from "@/ui/SupportText";

export { GrammarSupportLabel as GrammarBilingualLabel } from "@/lesson/support";

type Bundle = Partial<SupportTexts>;
type Props = { bundle: Bundle; style?: StyleProp<TextStyle> };

/** The learner's language in a row, or with `bodyText` as a paragraph. */
export default function GrammarSupportCell({ bundle, style }: Props) {
  return <SupportText text={bundle} style={[styles.cell, style]} />;
}

export function GrammarExampleSupport({ bundle }: { bundle: Bundle }) {
  return <SupportText text={bundle} style={styles.example} />;
}

const EXPLANATION: SupportTexts = {
  ar: "شرح بالعربية:",
  fr: "Explication en français :",
  en: "Explanation in English:",
};

export function GrammarExplainLabel() {
  return <SupportText text={EXPLANATION} style={styles.label} />;
}

export function GrammarExplainBlock({ bundle }: { bundle: Bundle }) {
  return (
    <>
      <GrammarExplainLabel />
      <GrammarSupportCell bundle={bundle} style={bodyText} />
    </>
  );
}

export const bodyText: TextStyle = { flexGrow: 0, flexBasis: "auto", padding: 0, marginBottom: 12, fontSize: 16 };

const styles = StyleSheet.create({
  // Without the short form `flex`, which a phone would not let `bodyText` undo.
  cell: { flexGrow: 1, flexShrink: 1, flexBasis: 0, padding: 4, fontSize: 15, color: "#333" },
  example: { marginBottom: 12, fontSize: 15, fontStyle: "italic", color: GREEN },
  label: { marginBottom: 4, fontSize: 16, fontWeight: "700", color: GREEN },
});
