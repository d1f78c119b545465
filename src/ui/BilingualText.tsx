import { StyleSheet, Text, type StyleProp, type TextStyle } from "react-native";

type Props = {
  text: { es: string; ar: string };
  style?: StyleProp<TextStyle>;
  /** Set on top of `style` for the Arabic line. */
  arabicStyle?: StyleProp<TextStyle>;
};

/** The Spanish text with the Arabic one under it. */
export function BilingualText({ text, style, arabicStyle }: Props) {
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
