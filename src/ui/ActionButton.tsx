import { Pressable, StyleSheet, Text } from "react-native";

import { Icon, type IconDrawing } from "./Icon";

type Props = { text: string; onPress: () => void; color?: string; icon?: IconDrawing; disabled?: boolean };

/** A wide button for the one thing a page is for. */
export function ActionButton({ text, onPress, color = "#2e6b45", icon, disabled = false }: Props) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: color }, (pressed || disabled) && styles.dimmed]}
    >
      {icon ? <Icon of={icon} size={20} color="#fff" /> : null}
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 14,
  },
  dimmed: { opacity: 0.6 },
  text: { flexShrink: 1, fontSize: 16, fontWeight: "700", color: "#fff", textAlign: "center" },
});
