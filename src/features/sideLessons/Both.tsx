import { StyleSheet, Text, type StyleProp, type TextStyle } from "react-native";

import type { Bilingual } from "@/content/a1/sideLessons/bilingual";

type Props = {
  text: Bilingual;
  style?: StyleProp<TextStyle>;
  /** Set on top of `style` for the Arabic line. */
  arabicStyle?: StyleProp<TextStyle>;
};

/** The Spanish text with the Arabic one under it. */
export function Both({ text, style, arabicStyle }: Props) {
  return (
    <>
      <Text style={style}>{text.es}</Text>
      <Text style={[style, styles.arabic, arabicStyle]}>{text.ar}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  arabic: { writingDirection: "rtl" },
});
