import { useContext, type ReactNode, type Ref } from "react";
import {
  StyleSheet,
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from "react-native";

import { INK, LINE, PLACEHOLDER } from "@/ui/colors";
import { keepAsWritten } from "@/ui/keepAsWritten";
import { languageOf, LineText } from "@/ui/LineText";
import { Press } from "@/ui/Press";
import { RADIUS, TEXT } from "@/ui/scale";
import type { SupportLanguage } from "@/ui/supportLanguage";
import { Verdict } from "@/ui/Verdict";

import { PaletteContext, type Palette } from "../look";

type ButtonProps = {
  label: string;
  onPress: () => void;
  tone?: Exclude<keyof Palette, "onMain">;
  disabled?: boolean;
};

export function CardButton({ label, onPress, tone = "main", disabled = false }: ButtonProps) {
  const palette = useContext(PaletteContext);
  return (
    <Press
      disabled={disabled}
      aria-disabled={disabled}
      onPress={onPress}
      style={[styles.button, { backgroundColor: palette[tone] }, disabled && styles.dimmed]}
    >
      <Text style={[styles.buttonText, { color: palette.onMain }]}>{label}</Text>
    </Press>
  );
}

export function ButtonRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

type ChoiceProps = {
  text: string;
  lang?: SupportLanguage;
  chosen: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** An answer to tap: an option, a word, a cell. */
export function Choice({ text, lang, chosen, onPress, style, textStyle }: ChoiceProps) {
  return (
    <Press
      ref={keepAsWritten}
      // The phone says "selected"; browsers know a pressed button.
      accessibilityState={{ selected: chosen }}
      {...{ "aria-pressed": chosen }}
      lang={languageOf(text, lang)}
      onPress={onPress}
      style={[styles.choice, style]}
    >
      <LineText text={text} lang={lang} style={[styles.choiceText, textStyle]} />
    </Press>
  );
}

const RIGHT = "¡Correcto!";
export const verdict = (right: boolean) => (right ? RIGHT : "Incorrecto");
/** Undefined before there is a verdict. */
export const saysRight = (feedback: string) => (feedback ? feedback === RIGHT : undefined);

/** "¡Correcto!" or "Incorrecto", once there is something to say. */
export const Feedback = ({ text }: { text: string }) => <Verdict right={saysRight(text)} text={text} />;

export function WritingBox(props: TextInputProps & { ref?: Ref<TextInput> }) {
  return <TextInput multiline placeholderTextColor={PLACEHOLDER} {...props} style={[styles.writing, props.style]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  button: {
    flexGrow: 1,
    minHeight: 50,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: RADIUS.medium,
  },
  dimmed: { opacity: 0.65 },
  buttonText: { ...TEXT.body, fontWeight: "700", textAlign: "center" },
  choice: {
    maxWidth: "100%",
    minHeight: 52,
    justifyContent: "center",
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1.5,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  choiceText: { ...TEXT.large, color: INK },
  writing: {
    minHeight: 120,
    padding: 16,
    borderWidth: 1.5,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
    fontSize: 17,
    lineHeight: 24,
    color: INK,
    textAlignVertical: "top",
  },
});
