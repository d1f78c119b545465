import Clock from "icons/clock";
import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { showAlert } from "@/device/alerts";
import {
  advance,
  chooseOption,
  confirmAnswer,
  currentMatches,
  currentOrder,
  currentQuestion,
  matchItems,
  moveItem,
  type Attempt,
} from "@/engines/exams/attempt";
import { isFullyMatched, isRight } from "@/engines/exams/questions";
import { ActionButton } from "@/ui/ActionButton";
import { AutoFocus } from "@/ui/AutoFocus";
import { BackArrow } from "@/ui/BackArrow";
import { INK } from "@/ui/colors";
import { gradient } from "@/ui/gradient";
import { Icon } from "@/ui/Icon";
import { keepAsWritten } from "@/ui/keepAsWritten";
import { RevealScroll } from "@/ui/RevealScroll";
import { RADIUS, TEXT } from "@/ui/scale";
import { Settling, useSettling } from "@/ui/Settling";
import { Spoken } from "@/ui/Spoken";
import { Verdict } from "@/ui/Verdict";

import type { Exam } from "../exam";
import { ChoiceAnswers } from "./ChoiceAnswers";
import { MatchAnswers } from "./MatchAnswers";
import { OrderAnswers } from "./OrderAnswers";
import { TimeBar } from "./TimeBar";
import { TurningClock } from "./TurningClock";

type Step = (change: (now: Attempt) => Attempt) => void;
type Props = { exam: Exam; attempt: Attempt; step: Step; onBack: () => void };

export function TestView({ exam, attempt, step, onBack }: Props) {
  const insets = useSafeAreaInsets();
  const { test } = exam;
  const { place, questions, secondsLeft, answered, hits } = attempt;
  const question = currentQuestion(attempt);
  /** A tap that comes late must not reach the next question. */
  const answer: Step = (change) => step((now) => (now.place === place ? change(now) : now));
  const position = test.position?.(place + 1, questions.length) ?? `${place + 1}/${questions.length}`;
  const isNew = useSettling(place);
  const movesOnAlone = exam.pause(question) !== null;

  return (
    // Translated, "es" and "está" are one answer.
    <View ref={keepAsWritten} style={[styles.page, gradient(test.colors), { paddingTop: insets.top }]}>
      <View style={styles.header}>
        {test.back ? <BackArrow color="#fff" onPress={onBack} /> : null}
        <Text style={styles.position}>{position}</Text>
        {test.hits ? <Text style={styles.hits}>{test.hits(hits, questions.length)}</Text> : null}
        <View style={styles.clock}>
          {test.turningClock ? <TurningClock /> : <Icon of={Clock} size={20} color="#fff" />}
          <Text role="timer" style={styles.seconds}>
            {secondsLeft}s
          </Text>
        </View>
      </View>
      {test.turningClock ? null : (
        <View style={styles.bar}>
          <TimeBar key={place} seconds={question.seconds} running={!answered} />
        </View>
      )}
      <RevealScroll key={place} contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 32 }]}>
        <View style={styles.question}>
          {test.showsTopic && question.topic ? <Text style={styles.topic}>{question.topic.toUpperCase()}</Text> : null}
          <AutoFocus role="heading">
            <Text style={styles.text}>{question.text}</Text>
          </AutoFocus>
        </View>
        <Settling isNew={isNew} style={styles.answers}>
          <Answers exam={exam} attempt={attempt} step={answer} />
          {movesOnAlone ? null : (
            <ActionButton look="gold" text="Siguiente" disabled={!answered} onPress={() => answer(advance)} />
          )}
        </Settling>
      </RevealScroll>
    </View>
  );
}

function Answers({ exam, attempt, step }: Omit<Props, "onBack">) {
  const question = currentQuestion(attempt);
  const { answered, answers, place } = attempt;
  const right = isRight(question, answers[place]);
  const verdict = <Spoken text={answered ? (right ? "Correcto" : "Incorrecto") : undefined} />;

  switch (question.kind) {
    case "choice":
      return (
        <>
          <ChoiceAnswers
            question={question}
            chosen={answers[place] as number | undefined}
            answered={answered}
            showsRight={!exam.test.hidesRightOption}
            onChoose={(option) => step((now) => chooseOption(now, option))}
          />
          {verdict}
        </>
      );
    case "order":
      return (
        <>
          <OrderAnswers
            order={currentOrder(attempt)}
            answered={answered}
            onMove={(from, to) => step((now) => moveItem(now, from, to))}
          />
          {answered ? null : <ActionButton look="gold" text="Confirmar orden" onPress={() => step(confirmAnswer)} />}
          <Verdict
            right={answered ? right : undefined}
            signed
            text={right ? "✓ Orden correcto" : "✗ Orden incorrecto"}
          />
        </>
      );
    case "match": {
      const matches = currentMatches(attempt);
      const confirm = () => {
        if (isFullyMatched(question, matches)) step(confirmAnswer);
        else showAlert("Pregunta incompleta", "Debes relacionar todos los elementos antes de continuar.");
      };
      return (
        <>
          <MatchAnswers
            question={question}
            matches={matches}
            answered={answered}
            onMatch={(left, right) => step((now) => matchItems(now, left, right))}
          />
          {answered ? null : <ActionButton look="gold" text="Confirmar respuesta" onPress={confirm} />}
          {verdict}
        </>
      );
    }
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { minHeight: 56, flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 12 },
  position: { ...TEXT.large, fontWeight: "700", color: "#fff" },
  hits: { ...TEXT.body, flexShrink: 1, color: "#fff" },
  clock: { marginLeft: "auto", flexDirection: "row", alignItems: "center", gap: 8 },
  seconds: { ...TEXT.large, minWidth: 34, fontWeight: "700", color: "#fff" },
  bar: { paddingHorizontal: 16 },
  content: { width: "100%", maxWidth: 720, alignSelf: "center", padding: 16, gap: 12 },
  answers: { gap: 12 },
  question: { marginBottom: 8, padding: 16, borderRadius: RADIUS.medium, backgroundColor: "rgba(255, 255, 255, 0.95)" },
  topic: { ...TEXT.small, marginBottom: 4, fontWeight: "700", letterSpacing: 0.5, color: "#6a4b00" },
  text: { ...TEXT.heading, fontWeight: "700", color: INK },
});
