import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";

import { GOLD, INK } from "@/ui/colors";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TEXT } from "@/ui/scale";
import { TaughtText } from "@/ui/TaughtText";

import { Feedback, type Answer } from "./Feedback";
import { GamePage } from "./GamePage";

type Props = {
  title: string;
  /** A text stands in large type. */
  picture: ReactNode;
  options: string[];
  answer?: Answer;
  onChoose: (option: string) => void;
};

export function QuestionPage({ title, picture, options, answer, onChoose }: Props) {
  return (
    <GamePage title={title}>
      <View style={styles.picture}>
        {typeof picture === "string" ? <Text style={styles.large}>{picture}</Text> : picture}
      </View>
      <View style={styles.options}>
        {options.map((option) => (
          <Press key={option} onPress={() => onChoose(option)} style={styles.option}>
            <TaughtText style={styles.text}>{option}</TaughtText>
          </Press>
        ))}
      </View>
      <Feedback answer={answer} />
    </GamePage>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: "center", paddingVertical: 4 * STEP },
  large: { fontSize: 44, lineHeight: 60, fontWeight: "700", textAlign: "center", color: INK },
  options: { flexDirection: "row", justifyContent: "center", gap: 2 * STEP },
  option: {
    flex: 1,
    maxWidth: 200,
    minHeight: 56,
    alignItems: "center",
    justifyContent: "center",
    padding: STEP,
    borderRadius: RADIUS.medium,
    backgroundColor: INK,
  },
  text: { ...TEXT.large, fontWeight: "700", textAlign: "center", color: GOLD },
});
