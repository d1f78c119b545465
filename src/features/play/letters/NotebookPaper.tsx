import { StyleSheet, View } from "react-native";

import { LINE } from "@/ui/colors";
import { TaughtText } from "@/ui/TaughtText";
import { RADIUS } from "@/ui/scale";

const BASE_LINES = [48, 144, 240];
const GUIDES = [8, 16, 24];

export function NotebookPaper({ text }: { text: string }) {
  return (
    <View pointerEvents="none" style={styles.paper}>
      {BASE_LINES.flatMap((base) => [
        <View key={base} style={[styles.base, { top: base }]} />,
        ...GUIDES.flatMap((distance) =>
          [base - distance, base + distance].map((top) => <View key={top} style={[styles.guide, { top }]} />),
        ),
      ])}
      <TaughtText style={styles.text}>{text}</TaughtText>
    </View>
  );
}

const styles = StyleSheet.create({
  paper: {
    minHeight: 320,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: LINE,
    borderRadius: RADIUS.small,
    backgroundColor: "#fff",
  },
  base: { position: "absolute", left: 0, right: 0, height: 2, backgroundColor: "#90caf9" },
  guide: { position: "absolute", left: 0, right: 0, height: 1, backgroundColor: "#e0e0e0" },
  text: { marginTop: 30, marginHorizontal: 8, fontSize: 16, lineHeight: 22, color: "#000" },
});
