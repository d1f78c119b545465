import { useRouter, type Href } from "expo-router";
import { StyleSheet, Text, View } from "react-native";

import type { GuideBlock, Line, Mark } from "@/content/help/guide";
import { openExternal } from "@/device/links";
import { ActionButton } from "@/ui/ActionButton";
import { BLUE, GREEN, INK } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

const GROUNDS = { white: "#fff", green: "#d9ecdf", yellow: "#fff8e1", blue: "#e8f1fb" };

export function GuideText({ blocks }: { blocks: readonly GuideBlock[] }) {
  return blocks.map((block, index) => <Block key={index} block={block} />);
}

function Block({ block }: { block: GuideBlock }) {
  const router = useRouter();
  if ("card" in block) {
    return (
      <View style={[styles.card, { backgroundColor: GROUNDS[block.ground ?? "white"] }]}>
        <GuideText blocks={block.card} />
      </View>
    );
  }
  if ("heading" in block) {
    const { heading, icon, small = false } = block;
    return (
      <View style={styles.heading}>
        {icon ? <Icon of={icon} size={26} color={GREEN} /> : null}
        <View style={styles.grow}>
          <Text role="heading" aria-level={small ? 3 : 2} style={small ? styles.smallTitle : styles.title}>
            {heading.es}
          </Text>
          {heading.ar ? <SupportText text={heading.ar} lang="ar" style={styles.titleAr} /> : null}
        </View>
      </View>
    );
  }
  if ("points" in block) {
    const { points, mark = "•" } = block;
    return (
      <View role="list" style={styles.points}>
        {points.map((point, index) => (
          <View key={index} role="listitem" style={styles.point}>
            <PointMark mark={mark} number={index + 1} />
            <View style={styles.grow}>
              <BilingualLine text={point} />
            </View>
          </View>
        ))}
      </View>
    );
  }
  if ("link" in block) return <LinkLine address={block.link} label={block.label} />;
  if ("button" in block) {
    const { button, opens, icon } = block;
    return (
      <ActionButton
        text={button.es}
        arabic={button.ar}
        icon={icon}
        onPress={() => (opens.startsWith("/") ? router.push(opens as Href) : void openExternal(opens))}
      />
    );
  }
  return <BilingualLine text={block.text} lead={block.lead} leadColor={block.linkLead ? BLUE : undefined} />;
}

type BilingualLineProps = { text: Line; lead?: Partial<Line>; leadColor?: string };

export function BilingualLine({ text, lead, leadColor }: BilingualLineProps) {
  return (
    <View style={styles.pair}>
      <Text style={styles.text}>
        {lead ? <Text style={[styles.bold, leadColor ? { color: leadColor } : null]}>{lead.es}</Text> : null}
        {text.es}
      </Text>
      {text.ar ? <SupportText text={text.ar} lead={lead?.ar} leadColor={leadColor} lang="ar" /> : null}
    </View>
  );
}

function PointMark({ mark, number }: { mark: Mark; number: number }) {
  if (mark === "numbers") {
    return (
      <View style={styles.number}>
        <Text style={styles.numberText}>{number}</Text>
      </View>
    );
  }
  if (typeof mark === "string") return <Text style={styles.sign}>{mark}</Text>;
  return (
    <View style={styles.drawing}>
      <Icon of={mark} size={20} color={GREEN} />
    </View>
  );
}

export function LinkLine({ address, label }: { address: string; label?: string }) {
  return (
    <Press role="link" onPress={() => void openExternal(address)} style={styles.link}>
      <Text style={styles.text}>
        {label}
        <Text style={styles.address}>{address}</Text>
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { gap: 3 * STEP, padding: 4 * STEP, borderRadius: RADIUS.large },
  heading: { flexDirection: "row", alignItems: "center", gap: 3 * STEP },
  grow: { flex: 1, minWidth: 0 },
  title: { ...TEXT.heading, fontWeight: "700", color: INK },
  smallTitle: { ...TEXT.large, fontWeight: "700", color: INK },
  titleAr: { ...TEXT.large, fontWeight: "600" },
  pair: { gap: STEP },
  text: { ...TEXT.body, color: INK },
  bold: { fontWeight: "700" },
  points: { gap: 3 * STEP },
  point: { flexDirection: "row", gap: 2 * STEP },
  sign: { ...TEXT.body, minWidth: 3 * STEP, fontWeight: "700", color: GREEN },
  drawing: { paddingTop: 2 },
  number: {
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
    backgroundColor: GREEN,
  },
  numberText: { ...TEXT.small, fontWeight: "700", color: "#fff" },
  link: { minHeight: 48, justifyContent: "center" },
  address: { color: BLUE, textDecorationLine: "underline" },
});
