import Download from "icons/download";
import { Pressable, StyleSheet, Text } from "react-native";

import { Icon } from "@/ui/Icon";

type Props = { label: string; color: string; onPress: () => void };

export function DownloadButton({ label, color, onPress }: Props) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: color }, pressed && styles.pressed]}
    >
      <Icon of={Download} size={18} color="#fff" />
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 14,
    borderRadius: 12,
  },
  pressed: { opacity: 0.8 },
  label: { color: "#fff", fontSize: 15, fontWeight: "700" },
});
