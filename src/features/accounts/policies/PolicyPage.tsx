import { StyleSheet, Text } from "react-native";

import { BackArrow } from "@/ui/BackArrow";
import { GREEN, GREY, INK } from "@/ui/colors";
import { Page } from "@/ui/Page";

import { PolicySections } from "./PolicySections";
import type { Policy } from "./texts";

export function PolicyPage({ policy, onBack }: { policy: Policy; onBack: () => void }) {
  return (
    <Page header={<BackArrow labelled color={GREEN} onPress={onBack} />} contentStyle={styles.page}>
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
  title: { marginTop: 8, fontSize: 26, fontWeight: "700", color: INK },
  date: { marginTop: 6, fontSize: 14, color: GREY },
  intro: { marginTop: 16, fontSize: 16, lineHeight: 25, color: INK },
});
