import { useRouter } from "expo-router";
import { Fragment } from "react";
import { StyleSheet, Text, View } from "react-native";

import type { CardUnitContent, DialogueLine, LessonCard, ListRow, ListSection, Tip } from "@/content/a2/types";
import { A2 } from "@/content/lessons/course";
import { EjerciciosInteractivos } from "@/engines/exercises/EjerciciosInteractivos";
import { useQuietOnLeave } from "@/lesson/useQuietOnLeave";
import { BackArrow } from "@/ui/BackArrow";
import { GREEN, INK } from "@/ui/colors";
import { ScenePicture } from "@/ui/pictures/ScenePicture";
import { STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { TaughtText } from "@/ui/TaughtText";

import { Dialogue, Equivalent, Examples, ReadAloudLine, Section, UnitTitle } from "./parts";
import { useNextUnit } from "./useNextUnit";
import { FinishButton } from "../../classes/FinishButton";
import { LessonPage } from "../../classes/LessonPage";

/** Units 1 to 3: cards with words, rules, dialogues and advice, then the exercises. */
export function CardUnitScreen({ unit }: { unit: CardUnitContent }) {
  const { number, title, titleEmoji, picture, heroImageLabel, cards, ejercicios } = unit;
  const router = useRouter();
  const handleFinish = useNextUnit(number);
  useQuietOnLeave();

  return (
    <LessonPage background="#f5f7fa" contentStyle={styles.page}>
      <View style={styles.head}>
        <ScenePicture scene={picture} label={heroImageLabel} photo={`A2_Unidad${number}`} style={styles.picture} />
        <View style={styles.back}>
          <BackArrow color={GREEN} label="Volver al menú A2: Plataforma" onPress={() => router.replace(A2.hub)} />
        </View>
      </View>
      <UnitTitle title={title} emoji={titleEmoji} />
      {cards.map((card) => (
        <Section key={card.heading} heading={card.heading} spoken={card.spokenHeading}>
          <CardBody card={card} />
        </Section>
      ))}
      <EjerciciosInteractivos ejercicios={ejercicios} />
      <FinishButton onPress={handleFinish} />
    </LessonPage>
  );
}

function CardBody({ card }: { card: LessonCard }) {
  switch (card.kind) {
    case "intro":
      return (
        <>
          <Text style={styles.text}>{card.text.es}</Text>
          <SupportText text={card.text} lang="ar" />
        </>
      );
    case "list":
      return card.sections.map((section) => <List key={section.subheading} section={section} />);
    case "dialogueBlock":
    case "dialogueLines": {
      const inLines = card.kind === "dialogueLines";
      return (
        <>
          {card.wholeText ? <ReadAloudLine text={card.wholeText} size={inLines ? "medium" : "small"} /> : null}
          {inLines ? <Dialogue lines={card.lines} /> : <DialogueBlock lines={card.lines} />}
        </>
      );
    }
    case "tips":
      return (
        <>
          <Tips tips={card.tips} language="es" />
          <Tips tips={card.tips} language="ar" />
        </>
      );
    case "writtenExamples":
      return <Examples examples={card.examples} />;
  }
}

/** Each list is one text: a unit has a hundred lines, an old phone little time. */
function List({ section: { subheading, lead, rows } }: { section: ListSection }) {
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={3} style={styles.subheading}>
        {subheading}
      </Text>
      <Text style={styles.text}>
        {lead ? `${lead}\n\n` : null}
        {rows.map((row, index) => (
          <Fragment key={index}>
            {index > 0 ? "\n• " : "• "}
            <Row row={row} />
          </Fragment>
        ))}
      </Text>
    </View>
  );
}

function Row({ row }: { row: ListRow }) {
  if ("note" in row) {
    return (
      <>
        <TaughtText style={styles.term}>{row.term}</TaughtText>: {row.note}
      </>
    );
  }
  if ("meaning" in row) {
    return (
      <>
        <TaughtText style={styles.term}>{row.term}</TaughtText> = {row.meaning}
      </>
    );
  }
  const gloss = row.gloss ?? row.en;
  return (
    <>
      <TaughtText style={styles.term}>{row.es}</TaughtText>
      <Equivalent text={row} />
      {gloss ? ` - ${gloss}` : null}
    </>
  );
}

function DialogueBlock({ lines }: { lines: DialogueLine[] }) {
  return (
    <>
      <TaughtText style={[styles.text, styles.italic]}>
        {lines.map(({ speaker, es }, index) => (
          <Fragment key={es}>
            {index > 0 ? "\n\n" : null}
            <Text style={styles.term}>{speaker}</Text> “{es}”
          </Fragment>
        ))}
      </TaughtText>
      <View style={styles.arabicLines}>
        {lines.map(({ speakerAr, ar }) => (
          <Text key={ar} style={[styles.text, styles.italic, styles.arabic]}>
            <SupportText text={speakerAr ?? ""} lang="ar" inline style={styles.term} /> “
            <SupportText text={ar} lang="ar" inline />”
          </Text>
        ))}
      </View>
    </>
  );
}

function Tips({ tips, language }: { tips: Tip[]; language: "es" | "ar" }) {
  const arabic = language === "ar";
  return (
    <View style={styles.tips}>
      {tips.map(({ term, note }) => (
        <Text key={term.es} style={[styles.text, arabic && styles.arabic]}>
          {arabic ? "\u200f• " : "• "}
          {arabic ? (
            <>
              <SupportText text={term} lang="ar" inline style={styles.term} />
              {": "}
              <SupportText text={note} lang="ar" inline />
            </>
          ) : (
            <>
              <Text style={styles.term}>{term.es}</Text>: {note.es}
            </>
          )}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 5 * STEP },
  head: { marginTop: -4 * STEP, marginHorizontal: -4 * STEP },
  picture: { borderRadius: 0 },
  back: {
    position: "absolute",
    top: 3 * STEP,
    left: 3 * STEP,
    borderRadius: 24,
    backgroundColor: "#fff",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.25)",
  },
  text: { ...TEXT.body, lineHeight: 27, color: INK },
  term: { fontWeight: "700", color: GREEN },
  italic: { fontStyle: "italic" },
  arabic: { writingDirection: "rtl", textAlign: "right" },
  arabicLines: { gap: 3 * STEP },
  section: { gap: STEP },
  subheading: { ...TEXT.large, fontWeight: "700", color: GREEN },
  tips: { gap: 2 * STEP },
});
