import CircleCheck from "icons/circle-check";
import CircleX from "icons/circle-x";
import { Pressable, StyleSheet, Text } from "react-native";

import type { ChoiceQuestion } from "@/engines/exams/questions";
import { Icon } from "@/ui/Icon";

type Props = {
  question: ChoiceQuestion;
  chosen?: number;
  answered: boolean;
  feedback: "both" | "chosen";
  icons: boolean;
  onChoose: (option: number) => void;
};

export function ChoiceAnswers({ question, chosen, answered, feedback, icons, onChoose }: Props) {
  return question.options.map((option, place) => {
    const isChosen = place === chosen;
    const right = answered && place === question.right && (feedback === "both" || isChosen);
    const wrong = answered && isChosen && place !== question.right;
    const marked = right || wrong;
    return (
      <Pressable
        key={place}
        role="button"
        disabled={answered}
        aria-disabled={answered}
        aria-label={marked ? `${option}: ${right ? "correcta" : "incorrecta"}` : option}
        onPress={() => onChoose(place)}
        style={({ pressed }) => [styles.option, pressed && styles.pressed, right && styles.right, wrong && styles.wrong]}
      >
        <Text style={[styles.text, marked && styles.markedText]}>{option}</Text>
        {icons && marked ? <Icon of={right ? CircleCheck : CircleX} color="#fff" /> : null}
      </Pressable>
    );
  });
}

const styles = StyleSheet.create({
  option: {
    minHeight: 58,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: "#c9d3dc",
    backgroundColor: "#fff",
  },
  pressed: { backgroundColor: "#eef3f7" },
  right: { backgroundColor: "#1f8a3b", borderColor: "#1f8a3b" },
  wrong: { backgroundColor: "#c62828", borderColor: "#c62828" },
  text: { flex: 1, fontSize: 17, lineHeight: 24, color: "#1a1a1a" },
  markedText: { color: "#fff", fontWeight: "700" },
});
