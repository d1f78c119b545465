import type { PropsWithChildren, ReactNode } from "react";
import { KeyboardAvoidingView, StyleSheet, Text, View } from "react-native";

import type { Bilingual } from "@/content/a1/sideLessons/bilingual";
import { BackArrow } from "@/ui/BackArrow";
import { Page } from "@/ui/Page";

import { Both } from "./Both";

type Props = PropsWithChildren<{
  title: Bilingual;
  /** Counted from 0. */
  step: number;
  steps: number;
  onBack: () => void;
  /** Stays in place under the scrolling content. */
  footer?: ReactNode;
}>;

/** One step of a lesson. A new step begins at the top of its page. */
export function StepPage({ title, step, steps, onBack, footer, children }: Props) {
  const header = (
    <View style={styles.header}>
      <BackArrow onPress={onBack} />
      <View role="heading" aria-level={1} style={styles.titles}>
        <Both text={title} style={styles.title} arabicStyle={styles.arabicTitle} />
      </View>
      <Text style={styles.position}>{`${step + 1} / ${steps}`}</Text>
    </View>
  );
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <Page key={step} header={header} background="#eef4f0" contentStyle={styles.content}>
        {children}
      </Page>
      {footer}
    </KeyboardAvoidingView>
  );
}

export function Card({ children }: PropsWithChildren) {
  return <View style={styles.card}>{children}</View>;
}

/** The heading of a card: a picture beside its title. */
export function CardTitle({ picture, title }: { picture: ReactNode; title: Bilingual }) {
  return (
    <View style={styles.cardTitle}>
      {picture}
      <View role="heading" aria-level={2} style={styles.fill}>
        <Both text={title} style={styles.cardTitleText} arabicStyle={styles.right} />
      </View>
    </View>
  );
}

/** What the learner is to do. */
export function TaskBox({ text }: { text: Bilingual }) {
  return (
    <View style={styles.task}>
      <Both text={text} style={styles.taskText} arabicStyle={styles.right} />
    </View>
  );
}

export function InfoBox({ text }: { text: Bilingual }) {
  return (
    <View style={styles.info}>
      <Both text={text} style={styles.infoText} arabicStyle={styles.right} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 64,
    paddingVertical: 6,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: "#dbe6df",
    backgroundColor: "#fff",
  },
  titles: { flex: 1 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: "800", textAlign: "center", color: "#23392d" },
  arabicTitle: { fontSize: 16, fontWeight: "600", color: "#4b6356" },
  position: { minWidth: 48, fontSize: 16, fontWeight: "700", textAlign: "center", color: "#2e6b45" },
  content: { gap: 14 },
  card: { padding: 16, gap: 16, borderRadius: 16, backgroundColor: "#fff" },
  cardTitle: { flexDirection: "row", alignItems: "center", gap: 14 },
  cardTitleText: { fontSize: 20, lineHeight: 28, fontWeight: "700", color: "#23392d" },
  right: { textAlign: "right" },
  task: { padding: 14, gap: 6, borderRadius: 12, backgroundColor: "#f0f7f2" },
  taskText: { fontSize: 17, lineHeight: 25, color: "#23392d" },
  info: { padding: 14, gap: 6, borderRadius: 12, backgroundColor: "#e0ece5" },
  infoText: { fontSize: 14, lineHeight: 21, color: "#3d5547" },
});
