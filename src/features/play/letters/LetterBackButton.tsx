import { StyleSheet, Text } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { INK } from "@/ui/colors";
import { Press } from "@/ui/Press";
import { RADIUS, TARGET, TEXT } from "@/ui/scale";

/** Keeps the arrow at the left, also in front of Arabic. */
const LEFT_TO_RIGHT_MARK = "\u200e";

export function LetterBackButton({ text, onPress }: { text: string; onPress: () => void }) {
  const insets = useSafeAreaInsets();
  return (
    <Press onPress={onPress} style={[styles.button, { top: insets.top + 8 }]}>
      <Text style={styles.text}>{LEFT_TO_RIGHT_MARK + text}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    left: 8,
    minHeight: TARGET,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  text: { ...TEXT.large, fontWeight: "700", color: INK },
});
