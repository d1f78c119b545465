import { StyleSheet, Text, type StyleProp, type TextStyle } from "react-native";

import { getAlfabetoWord } from "@/content/letters/alphabet";
import { InlineSupport, useLessonSupport } from "@/lesson/support";

type Props = {
  ejemplo: string;
  /** Shown where the alphabet lacks the word. */
  traduccionAr: string;
  style?: StyleProp<TextStyle>;
  translationStyle?: StyleProp<TextStyle>;
};

export function AlfabetoExampleText({ ejemplo, traduccionAr, style, translationStyle }: Props) {
  const { isRtl } = useLessonSupport();
  return (
    <Text style={[styles.line, !isRtl && styles.leftToRight, style]}>
      {ejemplo} —{" "}
      <InlineSupport bundle={getAlfabetoWord(ejemplo, traduccionAr)} style={[styles.translation, translationStyle]} />
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: 20, textAlign: "center", color: "#333" },
  leftToRight: { writingDirection: "ltr" },
  translation: { fontSize: 20, fontWeight: "700", color: "#388e3c" },
});
