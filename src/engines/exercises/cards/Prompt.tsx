import { StyleSheet, View } from "react-native";

import { GREY, INK } from "@/ui/colors";
import { isRightToLeft } from "@/ui/direction";
import { LineText } from "@/ui/LineText";
import { TEXT } from "@/ui/scale";
import { useSupportLanguage } from "@/ui/supportLanguage";
import { keepPunctuation } from "@/ui/typography";

const CLOSING_PARENTHESES = /^(.+?\s)(\([^()]+\))$/;

/** A prompt may close with its translation: "¿Cómo te llamas? (ما اسمك؟)". */
function splitLine(line: string): string[] {
  const [, task = "", closing = ""] = CLOSING_PARENTHESES.exec(line) ?? [];
  return isRightToLeft(closing) || /[?.!]\s$/.test(task) ? [task, closing] : [line];
}

/** The task, with each language on lines of its own, so that both read in their own direction. */
export function Prompt({ text = "", translated = false }: { text?: string; translated?: boolean }) {
  const learners = useSupportLanguage();
  return (
    <View style={styles.prompt}>
      {text
        .split("\n")
        .flatMap((line) => splitLine(line).map((part, place) => ({ part, isSupport: translated || place > 0 })))
        .map(({ part, isSupport }, index) => (
          <LineText
            key={index}
            text={keepPunctuation(part)}
            lang={isSupport ? learners : undefined}
            style={[styles.line, index > 0 && styles.support]}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { gap: 4 },
  line: { ...TEXT.large, fontWeight: "600", color: INK },
  support: { ...TEXT.body, fontWeight: "400", color: GREY },
});
