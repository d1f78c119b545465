import Volume2 from "icons/volume-2";
import { ActivityIndicator, StyleSheet, Text, type StyleProp, type ViewStyle } from "react-native";

import { BLUE } from "./colors";
import { Icon } from "./Icon";
import { Press } from "./Press";
import { RADIUS } from "./scale";
import { useReadAloud } from "./useReadAloud";

const SIZES = {
  small: { horizontal: 8, vertical: 4, icon: 16, label: 12 },
  medium: { horizontal: 12, vertical: 8, icon: 20, label: 14 },
  large: { horizontal: 16, vertical: 12, icon: 24, label: 16 },
};

type Props = {
  text: string;
  language?: string;
  style?: StyleProp<ViewStyle>;
  size?: keyof typeof SIZES;
  color?: string;
  showText?: boolean;
};

/** Reads a text aloud; while it speaks, the same button stops it. */
export function AudioButton({
  text,
  language = "es-ES",
  style,
  size = "medium",
  color = BLUE,
  showText = true,
}: Props) {
  const { speaking, toggle } = useReadAloud(text ?? "", { language, pitch: 1, rate: 0.8, volume: 1 });
  const { horizontal, vertical, icon, label } = SIZES[size];

  const name = speaking ? "Detener" : "Escuchar";
  return (
    <Press
      // A page has dozens of these.
      aria-label={`${name}: ${text}`}
      onPress={toggle}
      style={[styles.button, { borderColor: color, paddingHorizontal: horizontal, paddingVertical: vertical }, style]}
    >
      {speaking ? <ActivityIndicator size={icon} color={color} /> : <Icon of={Volume2} size={icon} color={color} />}
      {showText ? <Text style={{ color, fontSize: label, fontWeight: "600" }}>{name}</Text> : null}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    // Also the smallest button is one that a thumb finds.
    minWidth: 44,
    minHeight: 44,
    marginLeft: 8,
    borderWidth: 1,
    borderRadius: RADIUS.small,
    backgroundColor: "#f5f5f5",
  },
});
