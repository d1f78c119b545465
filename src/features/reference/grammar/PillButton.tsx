import { StyleSheet, Text } from "react-native";

import { GOLD } from "@/ui/colors";
import { Press } from "@/ui/Press";
import { TARGET } from "@/ui/scale";

type Props = { text: string; onPress: () => void; /** Fills the width. */ wide?: boolean };

export function PillButton({ text, onPress, wide = false }: Props) {
  return (
    <Press onPress={onPress} style={[styles.pill, !wide && styles.narrow]}>
      <Text style={styles.text}>{text}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: TARGET,
    justifyContent: "center",
    paddingHorizontal: 16,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: GOLD,
    backgroundColor: "#000",
  },
  narrow: { alignSelf: "flex-start" },
  text: { fontSize: 18, fontWeight: "700", textAlign: "center", color: GOLD },
});
