import ArrowLeft from "icons/arrow-left";
import { Pressable, StyleSheet, Text } from "react-native";

import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";

import { PolicySections } from "./PolicySections";
import type { Policy } from "./texts";

export function PolicyPage({ policy, onBack }: { policy: Policy; onBack: () => void }) {
  return (
    <Page contentStyle={styles.page}>
      <Pressable role="button" onPress={onBack} style={styles.back}>
        <Icon of={ArrowLeft} size={22} color="#2e6b45" />
        <Text style={styles.backText}>Volver</Text>
      </Pressable>
      <Text role="heading" style={styles.title}>
        {policy.title}
      </Text>
      <Text style={styles.date}>{policy.date}</Text>
      <Text style={styles.intro}>{policy.intro}</Text>
      <PolicySections sections={policy.sections} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 64 },
  back: { minHeight: 48, flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 8, paddingRight: 12 },
  backText: { fontSize: 16, fontWeight: "600", color: "#2e6b45" },
  title: { marginTop: 8, fontSize: 26, fontWeight: "700", color: "#1a1a1a" },
  date: { marginTop: 6, fontSize: 14, color: "#6b736e" },
  intro: { marginTop: 16, fontSize: 16, lineHeight: 25, color: "#333" },
});
