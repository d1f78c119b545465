import Volume2 from "icons/volume-2";
import { Platform, StyleSheet, Text, View, type StyleProp, type TextStyle } from "react-native";

import { getVocabWord } from "@/content/reference/vocabulary";
import type { SupportTexts } from "@/content/translated";
import { BLUE } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Press } from "@/ui/Press";
import { useSupportLanguage } from "@/ui/supportLanguage";
import { SupportText } from "@/ui/SupportText";
import { TaughtText } from "@/ui/TaughtText";

import { speakEs } from "./speakEs";

/** Android takes a paragraph's direction from its first letter, and this line opens with a Spanish one. */
const RIGHT_TO_LEFT_MARK = Platform.OS === "android" ? "\u200f" : "";

type Props = {
  es: string;
  /** The word's translations. Without them, those of the page's own table. */
  support?: SupportTexts;
  style?: StyleProp<TextStyle>;
  nameStyle?: StyleProp<TextStyle>;
};

/** A word and its translation in one line, which runs as the learner's language does. */
export function VocabText({ es, support = getVocabWord(es), style, nameStyle }: Props) {
  const arabic = useSupportLanguage() === "ar";
  const { fontSize } = (StyleSheet.flatten(style) ?? {}) as TextStyle;
  return (
    <Text style={[style, arabic ? styles.rightToLeft : styles.leftToRight]}>
      {arabic ? RIGHT_TO_LEFT_MARK : ""}
      <TaughtText {...{ lang: "es" }} accessibilityLanguage="es" style={[styles.name, nameStyle]}>
        {es}
      </TaughtText>
      {" — "}
      <SupportText inline text={support} style={{ fontSize }} />
    </Text>
  );
}

export function SpeakButton({ es }: { es: string }) {
  return (
    <Press aria-label={`Reproducir ${es}`} onPress={() => speakEs(es)} style={styles.speak}>
      <Icon of={Volume2} size={20} color={BLUE} />
    </Press>
  );
}

export function VocabRow({ es, support }: Pick<Props, "es" | "support">) {
  return (
    <View style={styles.row}>
      <VocabText es={es} support={support} style={styles.line} />
      <SpeakButton es={es} />
    </View>
  );
}

const styles = StyleSheet.create({
  rightToLeft: { textAlign: "right", writingDirection: "rtl" },
  leftToRight: { textAlign: "left", writingDirection: "ltr" },
  name: { fontWeight: "700", color: BLUE },
  speak: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginBottom: 6 },
  line: { flexGrow: 1, flexShrink: 1, fontSize: 16, lineHeight: 25, color: "#333" },
});
