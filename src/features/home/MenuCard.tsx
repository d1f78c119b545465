import { StyleSheet } from "react-native";

import { GOLD } from "@/ui/colors";
import { Door } from "@/ui/Door";
import { LineText } from "@/ui/LineText";
import { TEXT } from "@/ui/scale";

import type { MenuEntry } from "./menu";

/** `wide` and `pair` fill the row, the icon beside the lines; `grid` and `tile` stand two in a row, the icon on top. */
type Size = "wide" | "pair" | "grid" | "tile";

type Props = { entry: MenuEntry; size: Size; width?: number; onPress: () => void };

const ICON_SIZES: Record<Size, number> = { wide: 44, pair: 36, grid: 30, tile: 28 };

export function MenuCard({ entry, size, width, onPress }: Props) {
  const stacked = size === "grid" || size === "tile";

  return (
    <Door
      icon={entry.icon}
      iconSize={ICON_SIZES[size]}
      stacked={stacked}
      onPress={onPress}
      style={[size === "pair" ? styles.pair : styles.tall, width !== undefined && { width }]}
    >
      {entry.titles.map((line) => (
        <LineText
          key={line}
          text={line}
          lang={entry.lang}
          centred={stacked}
          style={stacked ? styles.smallTitle : styles.title}
        />
      ))}
      {entry.subtitles?.map((line) => (
        <LineText key={line} text={line} lang={entry.lang} centred={stacked} style={styles.subtitle} />
      ))}
    </Door>
  );
}

const styles = StyleSheet.create({
  tall: { minHeight: 120 },
  pair: { minHeight: 100 },
  title: { ...TEXT.large, fontWeight: "700", color: GOLD },
  smallTitle: { ...TEXT.body, fontWeight: "700", color: GOLD },
  subtitle: { ...TEXT.small, color: GOLD, opacity: 0.85 },
});
