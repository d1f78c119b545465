import { StyleSheet, Text, View } from "react-native";

import { GREY, INK } from "@/ui/colors";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { STEP, TEXT } from "@/ui/scale";

export function EmptyList({ icon, title, text }: { icon: IconDrawing; title: string; text?: string }) {
  return (
    <View style={styles.place}>
      <Icon of={icon} size={48} color="#9aa39d" />
      <Text style={styles.title}>{title}</Text>
      {text ? <Text style={styles.text}>{text}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 2 * STEP, padding: 8 * STEP },
  title: { ...TEXT.large, fontWeight: "600", color: INK, textAlign: "center" },
  text: { ...TEXT.body, color: GREY, textAlign: "center" },
});
