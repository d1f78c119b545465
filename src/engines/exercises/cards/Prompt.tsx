import { StyleSheet, Text, View } from "react-native";

import { GREY, INK } from "@/ui/colors";
import { isRightToLeft } from "@/ui/direction";
import { keepPunctuation } from "@/ui/frenchSpacing";

const CLOSING_PARENTHESES = /^(.+?\s)(\([^()]+\))$/;

/** A prompt may close with its translation: "¿Cómo te llamas? (ما اسمك؟)". */
function splitLine(line: string): string[] {
  const [, task = "", closing = ""] = CLOSING_PARENTHESES.exec(line) ?? [];
  return isRightToLeft(closing) || /[?.!]\s$/.test(task) ? [task, closing] : [line];
}

/** The task, with each language on lines of its own, so that both read in their own direction. */
export function Prompt({ text = "" }: { text?: string }) {
  return (
    <View style={styles.prompt}>
      {text
        .split("\n")
        .flatMap(splitLine)
        .map((line, index) => (
          <Text
            key={index}
            style={[styles.line, index > 0 && styles.support, isRightToLeft(line) && styles.rightToLeft]}
          >
            {keepPunctuation(line)}
          </Text>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { gap: 4 },
  line: { fontSize: 19, lineHeight: 28, fontWeight: "600", color: INK },
  support: { fontSize: 18, fontWeight: "400", color: GREY },
  rightToLeft: { writingDirection: "rtl", textAlign: "right" },
});
