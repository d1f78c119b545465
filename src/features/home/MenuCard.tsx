import { Pressable, StyleSheet, Text, View } from "react-native";

import { GOLD } from "@/ui/colors";
import { isRightToLeft } from "@/ui/direction";
import { gradient } from "@/ui/gradient";
import { Icon } from "@/ui/Icon";

import type { MenuEntry } from "./menu";

/** `wide` and `pair` fill the row, the icon beside the lines; `grid` and `tile` stand two in a row, the icon on top. */
type Size = "wide" | "pair" | "grid" | "tile";

type Props = { entry: MenuEntry; size: Size; width?: number; onPress: () => void };

const ICON_SIZES: Record<Size, number> = { wide: 44, pair: 36, grid: 30, tile: 28 };

export function MenuCard({ entry, size, width, onPress }: Props) {
  const stacked = size === "grid" || size === "tile";
  const direction = (line: string) => [
    stacked ? styles.centred : isRightToLeft(line) && styles.right,
    isRightToLeft(line) && styles.rightToLeft,
  ];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        stacked ? styles.column : styles.row,
        styles[size],
        width !== undefined && { width },
        pressed && styles.pressed,
      ]}
    >
      <View style={size === "tile" ? styles.iconHolder : !stacked && styles.iconColumn}>
        <Icon of={entry.icon} size={ICON_SIZES[size]} color={GOLD} />
      </View>
      <View style={stacked ? styles.stackedLines : styles.lines}>
        {entry.titles.map((line) => (
          <Text key={line} style={[stacked ? styles.smallTitle : styles.title, direction(line)]}>
            {line}
          </Text>
        ))}
        {entry.subtitles?.map((line) => (
          <Text key={line} style={[stacked ? styles.smallSubtitle : styles.subtitle, direction(line)]}>
            {line}
          </Text>
        ))}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 18, ...gradient(["#1a1a1a", "#000000"]), boxShadow: "0 3px 8px rgba(0, 0, 0, 0.18)" },
  pressed: { opacity: 0.8 },
  row: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 20, paddingVertical: 12 },
  column: { alignItems: "center", justifyContent: "center", gap: 8, paddingHorizontal: 8, paddingVertical: 14 },
  wide: { minHeight: 120 },
  pair: { minHeight: 100 },
  grid: { minHeight: 120 },
  tile: { minHeight: 120, backgroundColor: "#000" },
  iconHolder: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(255, 215, 0, 0.14)",
  },
  iconColumn: { width: ICON_SIZES.wide, alignItems: "center" },
  lines: { flex: 1, gap: 3 },
  stackedLines: { alignSelf: "stretch", gap: 3 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: "700", color: GOLD },
  subtitle: { fontSize: 14, lineHeight: 20, color: GOLD, opacity: 0.85 },
  smallTitle: { fontSize: 15, lineHeight: 20, fontWeight: "700", color: GOLD },
  smallSubtitle: { fontSize: 13, lineHeight: 18, color: GOLD, opacity: 0.85 },
  centred: { textAlign: "center" },
  right: { textAlign: "right" },
  rightToLeft: { writingDirection: "rtl" },
});
