import type { ComponentProps } from "react";
import { StyleSheet, Text, View, type TextInputProps } from "react-native";

import { INK } from "./colors";
import type { IconDrawing } from "./Icon";
import { IconField } from "./IconField";
import { STEP, TEXT } from "./scale";
import { SupportText } from "./SupportText";

type Support = ComponentProps<typeof SupportText>["text"];

type Props = TextInputProps & {
  label: string;
  /** The label in the learner's language. */
  support?: Support;
  /** The same in Arabic alone, in place of `support`. */
  labelAr?: string;
  icon?: IconDrawing;
};

/** A field under its name. */
export function FormField({ label, labelAr, support = labelAr, ...field }: Props) {
  return (
    <View style={styles.field}>
      <FieldLabel text={label} support={support} lang={labelAr ? "ar" : undefined} />
      <IconField aria-label={label} {...field} />
    </View>
  );
}

type LabelProps = { text: string; support?: Support; lang?: ComponentProps<typeof SupportText>["lang"] };

/** The name over a field, for those that are no text field too. */
export function FieldLabel({ text, support, lang }: LabelProps) {
  return (
    <>
      <Text style={styles.label}>{text}</Text>
      {support ? <SupportText text={support} lang={lang} style={TEXT.small} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  field: { flexGrow: 1, flexShrink: 1, gap: STEP },
  label: { ...TEXT.body, fontWeight: "600", color: INK },
});
