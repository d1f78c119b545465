import Award from "icons/award";
import CircleCheck from "icons/circle-check";
import CircleX from "icons/circle-x";
import { useRouter } from "expo-router";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useSchoolLocale } from "@/providers/SchoolLocaleProvider";
import { gradient } from "@/ui/gradient";
import { Icon } from "@/ui/Icon";

import type { Exam, Outcome, ResultActions } from "../exam";
import { ExamButton } from "./ExamButton";

type Props = { exam: Exam; outcome: Outcome; actions: Omit<ResultActions, "open" | "copy"> };

export function ResultView({ exam, outcome, actions }: Props) {
  const router = useRouter();
  const insets = useSafeAreaInsets();
  const { copy, variant } = useSchoolLocale();
  const { result, level } = exam;
  const [title, ...lines] = [result.title(outcome), ...result.lines(outcome)];
  const failedSign = result.countsOnly ? { of: CircleCheck, color: "#b9f6ca" } : { of: CircleX, color: "#fff" };
  const buttons = result.buttons(outcome, { ...actions, copy, open: (to) => () => router.replace(to) });

  return (
    <View style={[styles.page, gradient(outcome.passed ? result.colors.passed : result.colors.failed)]}>
      <ScrollView
        contentContainerStyle={[styles.content, { paddingTop: insets.top + 32, paddingBottom: insets.bottom + 32 }]}
      >
        <Icon size={88} {...(outcome.passed ? { of: CircleCheck, color: "#fff" } : failedSign)} />
        <Text role="heading" aria-level={1} style={styles.title}>
          {title}
        </Text>
        <View style={styles.lines}>
          {lines.map((line) => (
            <Text key={line} style={styles.line}>
              {line}
            </Text>
          ))}
        </View>
        {result.card ? (
          <View style={styles.card}>
            <Text role="heading" style={styles.cardTitle}>
              Resultados
            </Text>
            {result.card(outcome).map((line) => (
              <Text key={line} style={styles.cardLine}>
                {line}
              </Text>
            ))}
          </View>
        ) : null}
        {outcome.passed && result.diploma ? (
          <ExamButton
            text={result.diploma(variant)}
            icon={Award}
            onPress={() => router.push({ pathname: "/(tabs)/DiplomaGeneradoScreen", params: { nivel: level } })}
          />
        ) : null}
        {buttons.map(({ text, danger, onPress }) => (
          <ExamButton key={text} text={text} look={danger ? "danger" : "outline"} onPress={onPress} />
        ))}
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
    gap: 14,
    padding: 20,
  },
  title: { fontSize: 30, lineHeight: 36, fontWeight: "800", textAlign: "center", color: "#fff" },
  lines: { gap: 4 },
  line: { fontSize: 19, lineHeight: 27, fontWeight: "700", textAlign: "center", color: "#fff" },
  card: { alignSelf: "stretch", gap: 4, padding: 16, borderRadius: 16, backgroundColor: "#fff" },
  cardTitle: { marginBottom: 2, fontSize: 19, lineHeight: 25, fontWeight: "700", color: "#1a1a1a" },
  cardLine: { fontSize: 17, lineHeight: 25, color: "#333" },
});
