import Info from "icons/info";
import { useEffect, useRef, type PropsWithChildren, type ReactNode } from "react";
import { KeyboardAvoidingView, StyleSheet, Text, View } from "react-native";

import type { Translated } from "@/content/translated";
import { takeFocus } from "@/ui/AutoFocus";
import { BackArrow } from "@/ui/BackArrow";
import { BilingualText } from "@/ui/BilingualText";
import { GREEN, GREY, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { RADIUS, TEXT } from "@/ui/scale";

type Props = PropsWithChildren<{
  title: Translated;
  /** Counted from 0. */
  step: number;
  steps: number;
  onBack: () => void;
  /** Stays in place under the scrolling content. */
  footer?: ReactNode;
}>;

/** One step of a lesson. A new step begins at the top of its page. */
export function StepPage({ title, step, steps, onBack, footer, children }: Props) {
  const position = useRef<View>(null);
  const shown = useRef(step);
  useEffect(() => {
    if (step !== shown.current) takeFocus(position.current);
    shown.current = step;
  }, [step]);
  const header = (
    <View style={styles.header}>
      <BackArrow onPress={onBack} />
      <View role="heading" aria-level={1} style={styles.titles}>
        <BilingualText text={title} style={styles.title} arabicStyle={styles.arabicTitle} />
      </View>
      <View ref={position} accessible tabIndex={-1}>
        <Text style={styles.position}>{`${step + 1} / ${steps}`}</Text>
      </View>
    </View>
  );
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <Page key={step} header={header} background={PALE_GREEN} contentStyle={styles.content}>
        {children}
      </Page>
      {footer}
    </KeyboardAvoidingView>
  );
}

/** The heading of a card: a picture beside its title. */
export function CardTitle({ picture, title }: { picture: ReactNode; title: Translated }) {
  return (
    <View style={styles.cardTitle}>
      {picture}
      <View role="heading" aria-level={2} style={styles.fill}>
        <BilingualText text={title} style={styles.cardTitleText} />
      </View>
    </View>
  );
}

/** What the learner is to do. */
export function TaskBox({ text }: { text: Translated }) {
  return (
    <View style={styles.task}>
      <BilingualText text={text} style={styles.taskText} />
    </View>
  );
}

export function InfoBox({ text }: { text: Translated }) {
  return (
    <View style={styles.info}>
      <Icon of={Info} color={GREEN} />
      <View style={styles.fill}>
        <BilingualText text={text} style={styles.infoText} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 64,
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: LINE,
    backgroundColor: "#fff",
  },
  titles: { flex: 1 },
  title: { ...TEXT.large, fontWeight: "800", textAlign: "center", color: INK },
  arabicTitle: { ...TEXT.body, fontWeight: "600", color: GREY },
  position: { ...TEXT.body, minWidth: 48, fontWeight: "700", textAlign: "center", color: GREEN },
  content: { gap: 16 },
  cardTitle: { flexDirection: "row", alignItems: "center", gap: 16 },
  cardTitleText: { ...TEXT.heading, fontWeight: "700", color: INK },
  task: { padding: 16, gap: 8, borderRadius: RADIUS.medium, backgroundColor: PALE_GREEN },
  taskText: { ...TEXT.large, color: INK },
  info: { flexDirection: "row", gap: 12, padding: 16, borderRadius: RADIUS.medium, backgroundColor: "#fff" },
  infoText: { ...TEXT.small, color: INK },
});
