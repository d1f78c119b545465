import Plus from "icons/plus";
import Square from "icons/square";
import SquareCheck from "icons/square-check";
import Trash from "icons/trash";
import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";

import { GREEN, GREY, INK, LINE, RED } from "@/ui/colors";
import { DropDown } from "@/ui/DropDown";
import type { DropDownProps } from "@/ui/DropDown.types";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TARGET, TEXT } from "@/ui/scale";

export const ACCENT = "#9DC3AA";

export const Heading = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} style={styles.heading}>
    {children}
  </Text>
);

export function HeadingRow({ title, onAdd }: { title: string; onAdd: () => void }) {
  return (
    <View style={styles.row}>
      <Heading>{title}</Heading>
      <Press onPress={onAdd} style={styles.add}>
        <Icon of={Plus} size={20} color={GREEN} />
        <Text style={styles.addText}>Agregar</Text>
      </Press>
    </View>
  );
}

export function SmallHeadingRow({ title, addLabel, onAdd }: { title: string; addLabel: string; onAdd: () => void }) {
  return (
    <View style={styles.row}>
      <Text style={styles.smallTitle}>{title}</Text>
      <Press aria-label={addLabel} onPress={onAdd} style={[styles.add, styles.smallAdd]}>
        <Icon of={Plus} size={20} color={GREEN} />
      </Press>
    </View>
  );
}

export function EntryCard({ title, onRemove, children }: PropsWithChildren<{ title: string; onRemove: () => void }>) {
  return (
    <View role="group" aria-label={title} style={styles.card}>
      <View style={styles.row}>
        <Text role="heading" aria-level={3} style={styles.cardTitle}>
          {title}
        </Text>
        <Press aria-label={`Eliminar ${title}`} onPress={onRemove} style={styles.bin}>
          <Icon of={Trash} size={22} color={RED} />
        </Press>
      </View>
      {children}
    </View>
  );
}

export function EmptyList({ icon, text, hint }: { icon: IconDrawing; text: string; hint?: string }) {
  return (
    <View style={styles.empty}>
      <Icon of={icon} size={56} color="#9aa39e" />
      <Text style={styles.emptyText}>{text}</Text>
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
    </View>
  );
}

export const Pair = ({ children }: PropsWithChildren) => <View style={styles.pair}>{children}</View>;

export function TickBox({ label, ticked, onToggle }: { label: string; ticked: boolean; onToggle: () => void }) {
  return (
    <Press role="checkbox" aria-checked={ticked} onPress={onToggle} style={styles.tick}>
      <Icon of={ticked ? SquareCheck : Square} size={26} color={ticked ? ACCENT : GREY} />
      <Text style={styles.tickText}>{label}</Text>
    </Press>
  );
}

export function ChoiceField({ label, ...dropDown }: DropDownProps) {
  return (
    <View style={styles.choice}>
      <Text style={styles.label}>{label}</Text>
      <DropDown label={label} {...dropDown} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { ...TEXT.heading, flexShrink: 1, fontWeight: "700", color: INK },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 2 * STEP },
  add: {
    minHeight: TARGET,
    flexDirection: "row",
    alignItems: "center",
    gap: STEP,
    paddingHorizontal: 3 * STEP,
    borderWidth: 1,
    borderColor: GREEN,
    borderRadius: RADIUS.medium,
  },
  smallAdd: { width: TARGET, justifyContent: "center", paddingHorizontal: 0 },
  addText: { ...TEXT.body, fontWeight: "700", color: GREEN },
  smallTitle: { ...TEXT.body, flexShrink: 1, color: GREY },
  card: { gap: 3 * STEP, padding: 4 * STEP, borderWidth: 1, borderColor: LINE, borderRadius: RADIUS.large },
  cardTitle: { ...TEXT.large, flexShrink: 1, fontWeight: "700", color: INK },
  bin: { width: TARGET, height: TARGET, alignItems: "center", justifyContent: "center" },
  empty: { alignItems: "center", gap: 2 * STEP, paddingVertical: 12 * STEP },
  emptyText: { ...TEXT.large, color: GREY, textAlign: "center" },
  hint: { ...TEXT.body, color: GREY, textAlign: "center" },
  pair: { flexDirection: "row", alignItems: "flex-end", gap: 3 * STEP },
  tick: { minHeight: TARGET, flexDirection: "row", alignItems: "center", gap: 2 * STEP },
  tickText: { ...TEXT.body, flexShrink: 1, color: INK },
  choice: { gap: STEP },
  label: { ...TEXT.body, fontWeight: "600", color: INK },
});
