import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import type { SupportTexts } from "@/content/translated";
import { GOLD, GREY, INK } from "@/ui/colors";
import { SupportText } from "@/ui/SupportText";

type Variant = "title" | "subtitle" | "hint" | "button" | "link" | "compact";

const LIGHT_GREY = "#d6d6d6";

/** The Arabic line, which `SupportText` enlarges, and the French and English lines under it. */
const LOOKS: Record<Variant, [TextStyle, TextStyle]> = {
  title: [
    { fontSize: 21, fontWeight: "700", color: "#fff" },
    { fontSize: 20, fontWeight: "600", color: LIGHT_GREY },
  ],
  subtitle: [
    { fontSize: 16, fontWeight: "600", color: "#fff" },
    { fontSize: 16, fontWeight: "600", color: LIGHT_GREY },
  ],
  hint: [
    { fontSize: 12, color: LIGHT_GREY },
    { fontSize: 12, color: LIGHT_GREY },
  ],
  button: [
    { fontSize: 13, fontWeight: "700", color: GOLD },
    { fontSize: 13, fontWeight: "700", color: GOLD },
  ],
  link: [
    { fontSize: 12, color: GREY },
    { fontSize: 13, color: GREY },
  ],
  compact: [
    { fontSize: 10, fontWeight: "700", color: GOLD },
    { fontSize: 10, fontWeight: "600", color: GOLD },
  ],
};

type Props = {
  text: SupportTexts;
  variant?: Variant;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

type LatinProps = { text: SupportTexts; style?: StyleProp<TextStyle>; frenchStyle?: StyleProp<TextStyle> };

/** The two lines under the Arabic one. They are smaller than `SupportText` allows, and read aloud in their own voices. */
export function FrenchAndEnglish({ text, style, frenchStyle }: LatinProps) {
  return (
    <>
      <Text {...{ lang: "fr" }} accessibilityLanguage="fr" style={[style, styles.french, frenchStyle]}>
        {text.fr}
      </Text>
      <Text {...{ lang: "en" }} accessibilityLanguage="en" style={style}>
        {text.en}
      </Text>
    </>
  );
}

export function AuthLocaleText({ text, variant = "subtitle", style, textStyle }: Props) {
  const [arabic, latin] = LOOKS[variant];
  return (
    <View style={[styles.column, style]}>
      <SupportText text={text.ar} lang="ar" style={[styles.line, arabic, textStyle]} />
      <FrenchAndEnglish text={text} style={[styles.line, latin, textStyle]} />
    </View>
  );
}

export function AuthFieldLabel({ text }: { text: SupportTexts }) {
  return (
    <View style={styles.label}>
      <SupportText text={text.ar} lang="ar" style={styles.labelArabic} />
      <FrenchAndEnglish text={text} style={styles.labelLatin} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 2 },
  line: { textAlign: "center" },
  french: { fontStyle: "italic" },
  label: { alignSelf: "stretch", marginBottom: 6 },
  labelArabic: { fontSize: 12, fontWeight: "600", color: INK, textAlign: "right" },
  labelLatin: { fontSize: 11, color: GREY, textAlign: "left" },
});
