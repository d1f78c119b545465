import { ActivityIndicator, StyleSheet, View } from "react-native";

import { Colors, GREY } from "./colors";
import { LineText } from "./LineText";
import { TEXT } from "./scale";

type Props = { text?: string; color?: string; background?: string };

/** Fills its place with a large spinner, and the text under it. */
export function LoadingView({ text, color = Colors.light.tint, background = "#fff" }: Props) {
  return (
    <View role="status" style={[styles.fill, { backgroundColor: background }]}>
      <ActivityIndicator size="large" color={color} aria-label={text ?? "Cargando"} />
      {text?.split("\n").map((line) => (
        <LineText key={line} text={line} centred style={styles.text} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: "center", justifyContent: "center", gap: 12, padding: 24 },
  text: { ...TEXT.body, color: GREY },
});
