import AsyncStorage from "@react-native-async-storage/async-storage";
import type { Href } from "expo-router";
import CircleCheck from "icons/circle-check";
import CircleExclamationPoint from "icons/circle-exclamation-point";
import { useState, type ReactNode } from "react";
import { Platform, StyleSheet, Text, View } from "react-native";

import type { ReadingQuizItem } from "@/content/practice/readingQuiz";
import type { Translated } from "@/content/translated";
import { showAlert } from "@/device/alerts";
import { CompletionPage } from "@/lesson/steps/CompletionPage";
import { StepButtons } from "@/lesson/steps/StepButtons";
import { CardTitle, InfoBox, StepPage, TaskBox } from "@/lesson/steps/StepPage";
import { BilingualText } from "@/ui/BilingualText";
import { Card } from "@/ui/Card";
import { GREEN, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { keepAsWritten } from "@/ui/keepAsWritten";
import { Press } from "@/ui/Press";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { RADIUS, TEXT } from "@/ui/scale";
import { useGoBack } from "@/ui/useGoBack";

const PASS_PERCENT = 70;

type Props<Item extends ReadingQuizItem> = {
  title: Translated;
  info: Translated;
  /** What the results say. */
  passed: Translated;
  failed: Translated;
  items: Item[];
  picture: (item: Item) => ReactNode;
  /** Draws the notice where it is more than printed lines. */
  notice?: (item: Item) => ReactNode;
  /** On this device, says that the quiz was finished once. */
  storageKey: string;
  /** Where back leads when the page was opened by its address. */
  hub: Href;
  /** Marks the chosen option. */
  accent?: string;
  /** Of the results. */
  ground?: [string, string];
};

/** Notices of daily life, each with a question. The learner sees at the end how many answers were right. */
export function ReadingQuizScreen<Item extends ReadingQuizItem>(props: Props<Item>) {
  return (
    <RenewOnLeave>
      <Quiz {...props} />
    </RenewOnLeave>
  );
}

function Quiz<Item extends ReadingQuizItem>(props: Props<Item>) {
  const { title, info, items, picture, notice, storageKey, hub, accent = GREEN } = props;
  const goBack = useGoBack(hub);
  const [step, setStep] = useState(0);
  /** By item, the index of the chosen option. */
  const [answers, setAnswers] = useState<Record<number, number>>({});
  const [finished, setFinished] = useState(false);

  function handleSelectAnswer(option: number) {
    setAnswers((current) => ({ ...current, [step]: option }));
  }

  function handlePrevious() {
    setStep(step - 1);
  }

  function handleNext() {
    if (answers[step] === undefined) {
      showAlert("Selecciona una respuesta", "Por favor, elige una opción antes de continuar.", [
        { text: "Entendido / فهمت" },
      ]);
    } else if (step < items.length - 1) setStep(step + 1);
    else handleComplete();
  }

  function handleComplete() {
    setFinished(true);
    AsyncStorage.setItem(storageKey, "true").catch((error) => console.error(error));
  }

  function handleReset() {
    setStep(0);
    setAnswers({});
    setFinished(false);
  }

  if (finished) {
    const right = items.filter(({ correct }, index) => answers[index] === correct).length;
    return <Results {...props} right={right} onRepeat={handleReset} onBack={goBack} />;
  }

  const item = items[step];
  const position = { step, steps: items.length };
  return (
    <StepPage
      {...position}
      title={title}
      onBack={goBack}
      footer={<StepButtons {...position} onPrevious={handlePrevious} onNext={handleNext} />}
    >
      <Card>
        <CardTitle picture={picture(item)} title={item.title} />
        {notice ? (
          notice(item)
        ) : (
          <View style={styles.notice}>
            <Text style={styles.noticeText}>{item.content}</Text>
          </View>
        )}
        <TaskBox text={item.question} />
        <View role="radiogroup" aria-label={item.question.es} style={styles.options}>
          {item.options.map((option, index) => (
            <Option
              key={option.es}
              text={option}
              chosen={answers[step] === index}
              accent={accent}
              onPress={() => handleSelectAnswer(index)}
            />
          ))}
        </View>
      </Card>
      <InfoBox text={info} />
    </StepPage>
  );
}

type OptionProps = { text: Translated; chosen: boolean; accent: string; onPress: () => void };

function Option({ text, chosen, accent, onPress }: OptionProps) {
  const border = chosen && { borderColor: accent };
  return (
    <Press
      ref={keepAsWritten}
      role="radio"
      aria-checked={chosen}
      onPress={onPress}
      style={[styles.option, chosen && styles.chosen, border]}
    >
      <View style={[styles.mark, border]}>
        {chosen ? <View style={[styles.dot, { backgroundColor: accent }]} /> : null}
      </View>
      <View style={styles.optionTexts}>
        <BilingualText
          text={text}
          style={[styles.optionText, chosen && [styles.bold, { color: accent }]]}
          arabicStyle={styles.right}
        />
      </View>
    </Press>
  );
}

type ResultsProps = Pick<Props<ReadingQuizItem>, "items" | "passed" | "failed" | "ground"> & {
  right: number;
  onRepeat: () => void;
  onBack: () => void;
};

function Results({ items, passed, failed, ground, right, onRepeat, onBack }: ResultsProps) {
  const percent = Math.round((right / items.length) * 100);
  const enough = percent >= PASS_PERCENT;
  const ink = { color: ground ? INK : "#fff" };
  return (
    <CompletionPage
      icon={enough ? CircleCheck : CircleExclamationPoint}
      title={{ es: "¡Ejercicio Completado!", ar: "تم إنجاز التمرين!" }}
      message={enough ? passed : failed}
      repeat={{ es: "Repetir Ejercicio", ar: "إعادة التمرين" }}
      onRepeat={onRepeat}
      onBack={onBack}
      ground={ground}
    >
      <View>
        <BilingualText
          text={{ es: `${right} de ${items.length} correctas`, ar: `${right} من ${items.length} صحيحة` }}
          style={[styles.score, ink]}
        />
      </View>
      <Text style={[styles.percent, ink]}>{`${percent}%`}</Text>
    </CompletionPage>
  );
}

const styles = StyleSheet.create({
  notice: { padding: 16, borderWidth: 2, borderColor: LINE, borderRadius: RADIUS.small, backgroundColor: "#fffdf5" },
  noticeText: {
    fontSize: 16,
    lineHeight: 25,
    fontFamily: Platform.select({ ios: "Menlo", default: "monospace" }),
    color: INK,
  },
  options: { gap: 12 },
  option: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 64,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
  },
  chosen: { backgroundColor: PALE_GREEN },
  mark: {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: LINE,
    borderRadius: 12,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
  optionTexts: { flex: 1 },
  optionText: { ...TEXT.large, color: INK },
  bold: { fontWeight: "700" },
  right: { textAlign: "right" },
  score: { ...TEXT.heading, textAlign: "center" },
  percent: { fontSize: 56, lineHeight: 64, fontWeight: "800" },
});
