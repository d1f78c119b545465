import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";

import { BackArrow } from "./BackArrow";
import { GREEN } from "./colors";

type Props = {
  title: string;
  subtitle?: string;
  onBack: () => void;
  backLabel?: string;
  color?: string;
  action?: ReactNode;
};

/** The title bar of a page: back at the left, at most one more button at the right. */
export function ScreenHeader({ title, subtitle, onBack, backLabel, color = GREEN, action }: Props) {
  return (
    <View style={[styles.bar, { backgroundColor: color }]}>
      <BackArrow color="#fff" label={backLabel} onPress={onBack} />
      <View style={styles.titles}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </View>
      {action}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 64, flexDirection: "row", alignItems: "center", gap: 4, paddingHorizontal: 4, paddingVertical: 8 },
  titles: { flex: 1 },
  title: { fontSize: 20, fontWeight: "700", color: "#fff" },
  subtitle: { fontSize: 14, color: "#fff", textAlign: "left" },
});
