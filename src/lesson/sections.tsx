import { StyleSheet, Text, View } from "react-native";

import { HEADINGS, type DialogLine, type GrammarBlock, type Unit } from "@/content/lessons/unit";
import type { FullyTranslated, SupportTexts } from "@/content/translated";
import { AudioButton } from "@/ui/AudioButton";
import { GREEN, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { RADIUS, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { TaughtText } from "@/ui/TaughtText";

import { ReadAloud } from "./ReadAloud";
import { LessonSupportText } from "./support";

type TitleProps = { text: FullyTranslated; spoken?: string | null };

/** A section's heading in Spanish, its read-aloud button (none when `spoken` is null) and its support line. */
export function SectionTitle({ text, spoken = text.es }: TitleProps) {
  return (
    <View style={styles.title}>
      <View style={styles.line}>
        <Text role="heading" aria-level={2} style={styles.titleText}>
          {text.es}
        </Text>
        {spoken === null ? null : <ReadAloud text={spoken} />}
      </View>
      <SupportText text={text} style={styles.titleSupport} />
    </View>
  );
}

type CardsProps = {
  rows: FullyTranslated[];
  spoken?: (es: string) => string;
  /** The button stands between the two texts instead of under them. */
  audioBetween?: boolean;
};

/** Short texts, two cards to a line. */
function TextCards({ rows, spoken = (es) => es, audioBetween }: CardsProps) {
  return (
    <View style={styles.cards}>
      {rows.map((row) => {
        const supportLine = <LessonSupportText bundle={row} style={styles.cardSupport} />;
        return (
          <View key={row.es} style={styles.card}>
            <View style={styles.cardTexts}>
              <TaughtText style={styles.cardText}>{row.es}</TaughtText>
              {audioBetween ? null : supportLine}
            </View>
            <ReadAloud text={spoken(row.es)} style={styles.centred} />
            {audioBetween ? supportLine : null}
          </View>
        );
      })}
    </View>
  );
}

export const wholeDialog = (lines: DialogLine[]) => lines.map(({ es }) => es).join(" ");

/** The translation repeats the speaker's name in its own language. */
const withSpeaker = ({ person, ...line }: DialogLine): SupportTexts => ({
  ar: `${person.ar}: ${line.ar}`,
  fr: `${person.fr} : ${line.fr}`,
  en: `${person.en}: ${line.en}`,
});

export function Dialog({ lines }: { lines: DialogLine[] }) {
  return (
    <>
      <View style={styles.wholeDialog}>
        <AudioButton text={wholeDialog(lines)} color={GREEN} />
      </View>
      {lines.map((line) => (
        <View key={line.person.es + line.es} style={styles.dialogLine}>
          <View style={styles.line}>
            <TaughtText style={styles.text}>
              <Text style={styles.person}>{line.person.es}: </Text>
              {line.es}
            </TaughtText>
            <ReadAloud text={line.es} />
          </View>
          <SupportText text={withSpeaker(line)} style={styles.support} />
        </View>
      ))}
    </>
  );
}

function Grammar({ blocks, spoken = (es) => es }: { blocks: GrammarBlock[]; spoken?: (es: string) => string }) {
  return blocks.map(({ title, examples }) => (
    <View key={title.es} style={styles.grammarBlock}>
      <Text style={styles.grammarTitle}>{title.es}</Text>
      <SupportText text={title} style={styles.support} />
      {examples.map((example) => (
        <View key={example.es} style={styles.example}>
          <View style={styles.line}>
            <TaughtText style={styles.text}>{example.es}</TaughtText>
            <ReadAloud text={example.audio ?? spoken(example.es)} />
          </View>
          <SupportText text={example} style={styles.support} />
        </View>
      ))}
    </View>
  ));
}

// The sections as every unit shows them.

type UnitProps = { unit: Unit };

export function PhrasesSection({ unit }: UnitProps) {
  return (
    <>
      <SectionTitle text={unit.headings.phrases} />
      <TextCards rows={unit.phrases} spoken={unit.spoken?.phrases} />
    </>
  );
}

export function VocabularySection({ unit }: UnitProps) {
  return (
    <>
      <SectionTitle text={unit.headings.vocab ?? HEADINGS.vocab} />
      <TextCards rows={unit.vocab} spoken={unit.spoken?.vocab} />
    </>
  );
}

export function GrammarSection({ unit }: UnitProps) {
  return (
    <>
      <SectionTitle text={unit.headings.grammar ?? HEADINGS.grammar} />
      <Grammar blocks={unit.grammar} spoken={unit.spoken?.grammar} />
    </>
  );
}

export function WrittenSection({ unit }: UnitProps) {
  if (!unit.written) return null;
  return (
    <>
      <SectionTitle text={unit.headings.written ?? HEADINGS.written} />
      <TextCards rows={unit.written} spoken={unit.spoken?.written} audioBetween />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 12, gap: 2 },
  line: { flexDirection: "row", alignItems: "center" },
  titleText: { ...TEXT.heading, flex: 1, fontWeight: "700", color: INK },
  titleSupport: { ...TEXT.body },
  cards: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  card: {
    flexGrow: 1,
    flexBasis: "45%",
    alignItems: "center",
    gap: 8,
    padding: 12,
    borderRadius: RADIUS.medium,
    backgroundColor: PALE_GREEN,
  },
  cardTexts: { flexGrow: 1, gap: 4 },
  centred: { marginLeft: 0 },
  cardText: { ...TEXT.body, fontWeight: "600", textAlign: "center", color: INK },
  cardSupport: { ...TEXT.body, textAlign: "center" },
  wholeDialog: { flexDirection: "row", marginLeft: -8, marginBottom: 8 },
  dialogLine: { paddingVertical: 12, borderTopWidth: 1, borderTopColor: LINE, gap: 2 },
  text: { ...TEXT.body, flex: 1, color: INK },
  person: { fontWeight: "700", color: GREEN },
  support: { ...TEXT.body },
  grammarBlock: { marginTop: 8, marginBottom: 8, gap: 2 },
  grammarTitle: { ...TEXT.large, fontWeight: "700", color: INK },
  example: { paddingVertical: 8, paddingLeft: 12, borderLeftWidth: 3, borderLeftColor: "#cfe1d7", marginTop: 8 },
});
