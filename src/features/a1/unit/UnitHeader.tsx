import { useRouter } from "expo-router";
import { StyleSheet, Text, View } from "react-native";

import { LessonSupportText } from "@/features/lessons/support";
import { AudioButton } from "@/ui/AudioButton";
import { BackArrow } from "@/ui/BackArrow";
import { Icon } from "@/ui/Icon";

import { A1_HUB } from "../units/wayOn";
import type { A1Unit } from "./types";

/** `compact` leaves more room to what scrolls under a header that stays in place. */
export function UnitHeader({ unit, compact }: { unit: A1Unit; compact?: boolean }) {
  const router = useRouter();
  return (
    <View style={[styles.header, compact && styles.compact]}>
      <View style={styles.top}>
        <BackArrow onPress={() => router.replace(A1_HUB)} />
        <Icon of={unit.icon} size={compact ? 26 : 44} color="#5b8a72" />
        <View style={styles.balance} />
      </View>
      <View style={styles.line}>
        <Text role="heading" aria-level={1} style={[styles.title, compact && styles.compactTitle]}>
          {unit.titleEs}
        </Text>
        <AudioButton text={unit.titleEs} size="small" showText={false} color="#5b8a72" />
      </View>
      <LessonSupportText bundle={unit.meta.titleEs} style={styles.support} />
      {unit.subtitleEs ? (
        <>
          <View style={[styles.line, styles.subtitleLine]}>
            <Text style={styles.subtitle}>{unit.subtitleEs}</Text>
            <AudioButton text={unit.subtitleEs} size="small" showText={false} color="#5b8a72" />
          </View>
          <LessonSupportText bundle={unit.meta.subtitleEs} style={styles.support} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: 12, gap: 4 },
  compact: { paddingBottom: 6, paddingHorizontal: 8, gap: 0 },
  top: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  balance: { width: 48 },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  title: { flexShrink: 1, fontSize: 24, lineHeight: 30, fontWeight: "800", textAlign: "center", color: "#23392d" },
  compactTitle: { fontSize: 18, lineHeight: 24 },
  support: { fontSize: 16, lineHeight: 24, textAlign: "center" },
  subtitleLine: { marginTop: 6 },
  subtitle: { flexShrink: 1, fontSize: 16, lineHeight: 22, textAlign: "center", color: "#33463b" },
});
