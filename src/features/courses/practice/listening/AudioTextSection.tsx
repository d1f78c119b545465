import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { AudioButton } from "@/ui/AudioButton";
import { LineText } from "@/ui/LineText";
import { TEXT } from "@/ui/scale";

type Props = {
  title?: string;
  titleAr?: string;
  content?: string;
  contentAr?: string;
  language?: string;
  showAudioForTitle?: boolean;
  showAudioForContent?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
};

const ARABIC = { language: "ar-SA", color: "#666", showText: false };

export function AudioTextSection({
  title,
  titleAr,
  content = "",
  contentAr,
  language = "es-ES",
  showAudioForTitle = true,
  showAudioForContent = true,
  style,
  titleStyle,
  contentStyle,
}: Props) {
  return (
    <View style={[styles.section, style]}>
      {title ? (
        <Line
          text={title}
          style={[styles.title, titleStyle]}
          audio={showAudioForTitle && { language, showText: false }}
        />
      ) : null}
      {titleAr ? <Line text={titleAr} style={styles.title} audio={ARABIC} /> : null}
      <Line
        text={content}
        style={[styles.content, contentStyle]}
        audio={showAudioForContent && { language, color: "#4CAF50" }}
      />
      {contentAr ? <Line text={contentAr} style={styles.content} audio={ARABIC} /> : null}
    </View>
  );
}

type LineProps = {
  text: string;
  style: StyleProp<TextStyle>;
  audio: false | { language: string; color?: string; showText?: boolean };
};

function Line({ text, style, audio }: LineProps) {
  return (
    <View style={styles.line}>
      <LineText text={text} style={[styles.text, style]} />
      {audio ? <AudioButton text={text} size="small" {...audio} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8, padding: 16 },
  line: { flexDirection: "row", alignItems: "center" },
  text: { flex: 1, color: "#1a1a1a" },
  title: { ...TEXT.large, fontWeight: "700" },
  content: { ...TEXT.large },
});
