import Award from "icons/award";
import CircleCheck from "icons/circle-check";
import CircleX from "icons/circle-x";
import { LinearGradient } from "expo-linear-gradient";
import { useRouter } from "expo-router";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useSchoolLocale } from "@/providers/SchoolLocaleProvider";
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
  const buttons = result.buttons(outcome, { ...actions, copy, open: (to) => () => router.replace(to) });

  return (
    <LinearGradient colors={outcome.passed ? result.colors.passed : result.colors.failed} style={styles.page}>
      <ScrollView
        contentContainerStyle={[styles.content, { paddingTop: insets.top + 32, paddingBottom: insets.bottom + 32 }]}
      >
        <Icon of={outcome.passed ? CircleCheck : CircleX} size={88} color="#fff" />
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
    </LinearGradient>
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
  lines: { gap: 4, marginBottom: 10 },
  line: { fontSize: 19, lineHeight: 27, textAlign: "center", color: "#fff" },
});
