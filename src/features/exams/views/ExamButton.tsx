import { Pressable, StyleSheet, Text } from "react-native";

import { GOLD } from "@/ui/colors";
import { Icon, type IconDrawing } from "@/ui/Icon";

const TEXT_COLORS = { gold: "#1a1a1a", outline: GOLD, plain: "#2f5a45", quiet: "#333", danger: "#fff" };

type Props = {
  text: string;
  onPress: () => void;
  icon?: IconDrawing;
  /** Looks inactive; inert only when `disabled`. */
  dimmed?: boolean;
  disabled?: boolean;
  look?: keyof typeof TEXT_COLORS;
};

export function ExamButton({ text, onPress, icon, dimmed, disabled, look = "gold" }: Props) {
  const color = TEXT_COLORS[look];
  return (
    <Pressable
      role="button"
      disabled={disabled}
      aria-disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, styles[look], (dimmed || disabled) && styles.dimmed, pressed && styles.pressed]}
    >
      {icon ? <Icon of={icon} size={22} color={color} /> : null}
      <Text style={[styles.text, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: "stretch",
    minHeight: 54,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 14,
    borderWidth: 2,
  },
  gold: { backgroundColor: GOLD, borderColor: GOLD },
  outline: { backgroundColor: "#111", borderColor: GOLD },
  plain: { backgroundColor: "#fff", borderColor: "#3f7d5b" },
  quiet: { backgroundColor: "#f0f0f0", borderColor: "#f0f0f0" },
  danger: { backgroundColor: "#c62828", borderColor: "#c62828" },
  dimmed: { opacity: 0.45 },
  pressed: { opacity: 0.75 },
  text: { flexShrink: 1, fontSize: 17, lineHeight: 23, fontWeight: "700", textAlign: "center" },
});
