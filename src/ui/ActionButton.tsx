import { Pressable, StyleSheet, Text, View } from "react-native";

import { GOLD, GREEN, INK, RED } from "./colors";
import { Icon, type IconDrawing } from "./Icon";

const TEXT_COLORS = { green: "#fff", outline: GREEN, quiet: INK, danger: "#fff", gold: INK, black: GOLD };

type Props = {
  text: string;
  /** The same in Arabic, under the text. */
  arabic?: string;
  onPress: () => void;
  icon?: IconDrawing;
  look?: keyof typeof TEXT_COLORS;
  /** A ground of the screen's own. */
  color?: string;
  disabled?: boolean;
  /** Looks disabled, yet answers. */
  dimmed?: boolean;
};

/** A wide button with words on it. */
export function ActionButton({ text, arabic, onPress, icon, look = "green", color, disabled = false, dimmed }: Props) {
  const textColor = TEXT_COLORS[look];
  return (
    <Pressable
      role="button"
      disabled={disabled}
      aria-disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        styles[look],
        color ? { borderColor: color, backgroundColor: color } : null,
        pressed && styles.pressed,
        (disabled || dimmed) && styles.dimmed,
      ]}
    >
      {icon ? <Icon of={icon} size={22} color={textColor} /> : null}
      <View style={styles.texts}>
        <Text style={[styles.text, { color: textColor }]}>{text}</Text>
        {arabic ? <Text style={[styles.text, styles.arabic, { color: textColor }]}>{arabic}</Text> : null}
      </View>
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
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 2,
    borderRadius: 14,
  },
  green: { borderColor: GREEN, backgroundColor: GREEN },
  outline: { borderColor: GREEN, backgroundColor: "#fff" },
  quiet: { borderColor: "#e8ebe9", backgroundColor: "#e8ebe9" },
  danger: { borderColor: RED, backgroundColor: RED },
  gold: { borderColor: GOLD, backgroundColor: GOLD },
  black: { borderColor: GOLD, backgroundColor: INK },
  pressed: { opacity: 0.75 },
  dimmed: { opacity: 0.5 },
  texts: { flexShrink: 1 },
  text: { fontSize: 17, lineHeight: 23, fontWeight: "700", textAlign: "center" },
  arabic: { fontSize: 16, lineHeight: 24, fontWeight: "600", writingDirection: "rtl" },
});
