import CircleCheck from "icons/circle-check";
import CircleX from "icons/circle-x";
import { useContext, useRef, type PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";

import { Announcement } from "./Announcement";
import { INK, LINE } from "./colors";
import { Icon } from "./Icon";
import { keepAsWritten } from "./keepAsWritten";
import { languageOf, LineText } from "./LineText";
import { Press } from "./Press";
import { RevealContext } from "./reveal";
import { RADIUS, STEP, TARGET, TEXT } from "./scale";
import type { SupportLanguage } from "./supportLanguage";

/** Right and wrong, wherever something is judged: for drawings and text on white, and as a pale ground. */
export const RIGHT = { color: "#008500", ground: "#eaf6ed" };
export const WRONG = { color: "#c00000", ground: "#fdeeed" };

type Props = PropsWithChildren<{
  /** Undefined as long as nothing was answered. */
  right?: boolean;
  text?: string;
  /** The text has a sign of its own. */
  signed?: boolean;
}>;

/**
 * Says whether an answer was right, with an explanation as its children. Keep it in place from the start: it is read
 * out when it fills, and comes into view by itself.
 */
export function Verdict({ right, text = right ? "¡Correcto!" : "Incorrecto", signed, children }: Props) {
  const place = useRef<View>(null);
  const reveal = useContext(RevealContext);
  const { color, ground } = right ? RIGHT : WRONG;
  return (
    <Announcement>
      {right === undefined ? null : (
        // A change from right to wrong is a new verdict, to be shown again.
        <View
          key={String(right)}
          ref={place}
          onLayout={() => reveal(place)}
          style={[styles.verdict, { backgroundColor: ground }]}
        >
          <View style={styles.line}>
            {signed ? null : <Icon of={right ? CircleCheck : CircleX} color={color} />}
            <Text style={[styles.text, { color }]}>{text}</Text>
          </View>
          {children}
        </View>
      )}
    </Announcement>
  );
}

/** Read in the answer's own voice. */
const VERDICTS = {
  es: ["correcta", "incorrecta"],
  ar: ["إجابة صحيحة", "إجابة خاطئة"],
  fr: ["bonne réponse", "mauvaise réponse"],
  en: ["right", "wrong"],
};

type OptionProps = {
  text: string;
  lang?: SupportLanguage;
  chosen?: boolean;
  /** Judged: green with a tick, or red with a cross. */
  right?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** An answer to tap, which shows its own verdict. */
export function AnswerOption({ text, lang, chosen = false, right, disabled, onPress }: OptionProps) {
  const judged = right === undefined ? undefined : right ? RIGHT : WRONG;
  const language = languageOf(text, lang);
  return (
    <Press
      ref={keepAsWritten}
      disabled={disabled}
      lang={language}
      aria-label={judged ? `${text}: ${VERDICTS[language][right ? 0 : 1]}` : text}
      // The phone says "selected"; browsers know a pressed button.
      accessibilityState={{ selected: chosen, disabled }}
      {...{ "aria-pressed": chosen }}
      onPress={onPress}
      style={[
        styles.option,
        chosen && styles.chosen,
        judged && { borderColor: judged.color, backgroundColor: judged.color },
      ]}
    >
      <LineText text={text} lang={lang} style={[styles.optionText, judged && styles.judgedText]} />
      {judged ? <Icon of={right ? CircleCheck : CircleX} color="#fff" /> : null}
    </Press>
  );
}

const styles = StyleSheet.create({
  verdict: { gap: 2 * STEP, padding: 3 * STEP, borderRadius: RADIUS.medium },
  line: { flexDirection: "row", alignItems: "center", gap: 2 * STEP },
  text: { ...TEXT.large, flex: 1, fontWeight: "700" },
  option: {
    minHeight: TARGET + STEP,
    flexDirection: "row",
    alignItems: "center",
    gap: 2 * STEP,
    paddingHorizontal: 4 * STEP,
    paddingVertical: 3 * STEP,
    borderWidth: 2,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  chosen: { borderColor: INK },
  optionText: { ...TEXT.large, flex: 1, color: INK },
  judgedText: { color: "#fff", fontWeight: "700" },
});
