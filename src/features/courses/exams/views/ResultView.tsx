import { useRouter } from "expo-router";
import CircleCheck from "icons/circle-check";
import CircleX from "icons/circle-x";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useSchoolLocale } from "@/lesson/SchoolLocaleProvider";
import { ActionButton } from "@/ui/ActionButton";
import { AutoFocus } from "@/ui/AutoFocus";
import { Card } from "@/ui/Card";
import { Celebration } from "@/ui/Celebration";
import { INK } from "@/ui/colors";
import { gradient } from "@/ui/gradient";
import { Icon } from "@/ui/Icon";
import { TEXT } from "@/ui/scale";
import { Settling, useSettling } from "@/ui/Settling";

import type { Exam, Outcome, ResultActions } from "../exam";
import { DiplomaButton } from "./DiplomaButton";

type Props = { exam: Exam; outcome: Outcome; actions: Omit<ResultActions, "open" | "copy"> };

export function ResultView({ exam, outcome, actions }: Props) {
  const router = useRouter();
  const insets = useSafeAreaInsets();
  const { copy } = useSchoolLocale();
  const { result } = exam;
  const [title, ...lines] = [result.title(outcome), ...result.lines(outcome)];
  const failedSign = result.countsOnly ? { of: CircleCheck, color: "#b9f6ca" } : { of: CircleX, color: "#fff" };
  const buttons = result.buttons(outcome, { ...actions, copy, open: (to) => () => router.replace(to) });

  return (
    <View style={[styles.page, gradient(outcome.passed ? result.colors.passed : result.colors.failed)]}>
      {outcome.passed ? <Celebration /> : null}
      <ScrollView
        contentContainerStyle={[styles.content, { paddingTop: insets.top + 32, paddingBottom: insets.bottom + 32 }]}
      >
        <Icon size={88} {...(outcome.passed ? { of: CircleCheck, color: "#fff" } : failedSign)} />
        <AutoFocus role="heading" aria-level={1}>
          <Text style={styles.title}>{title}</Text>
        </AutoFocus>
        <View style={styles.lines}>
          {lines.map((line) => (
            <Text key={line} style={styles.line}>
              {line}
            </Text>
          ))}
        </View>
        {result.card ? (
          <Card title="Resultados" style={styles.card}>
            {result.card(outcome).map((line) => (
              <Text key={line} style={styles.cardLine}>
                {line}
              </Text>
            ))}
          </Card>
        ) : null}
        <Settling isNew={useSettling()} style={styles.buttons}>
          {outcome.passed ? <DiplomaButton exam={exam} /> : null}
          {buttons.map(({ text, danger, onPress }) => (
            <ActionButton key={text} text={text} look={danger ? "danger" : "black"} onPress={onPress} />
          ))}
        </Settling>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    width: "100%",
    maxWidth: 480,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    padding: 20,
  },
  title: { ...TEXT.display, fontWeight: "800", textAlign: "center", color: "#fff" },
  lines: { gap: 4 },
  line: { ...TEXT.large, fontWeight: "700", textAlign: "center", color: "#fff" },
  card: { alignSelf: "stretch", gap: 4 },
  buttons: { alignSelf: "stretch", gap: 16 },
  cardLine: { ...TEXT.large, color: INK },
});
