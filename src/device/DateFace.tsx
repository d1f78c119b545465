import Calendar from "icons/calendar";
import { StyleSheet, Text, View } from "react-native";

import { Icon } from "@/ui/Icon";

/** What both twins of the date button look like. */
export function DateFace({ text, focused = false }: { text: string; focused?: boolean }) {
  return (
    <View style={[styles.face, focused && styles.focused]}>
      <Icon of={Calendar} size={20} color="#2e6b45" />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  face: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "#cfd6d1",
    borderRadius: 14,
    backgroundColor: "#fff",
  },
  focused: { borderColor: "#2e6b45", backgroundColor: "#f0f7f2" },
  text: { fontSize: 16, color: "#1a1a1a" },
});
