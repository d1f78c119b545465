import { memo, useEffect, useState, type ComponentProps } from "react";
import { Platform, ScrollView, StyleSheet, Text, View, type TextStyle, type ViewStyle } from "react-native";

import type {
  ArabicRow,
  Columns,
  Comparison,
  Conjugation,
  ExampleBox,
  GrammarBlock,
  Heading,
  HeadingLook,
  LongLines,
  Paragraph,
  Rows,
  Support,
  Table,
} from "@/content/reference/grammar/blocks";
import { GrammarInlineSupport, GrammarSupportText, useLessonSupport } from "@/lesson/support";
import { GREEN, GREY, INK, LINE } from "@/ui/colors";
import { keepAsWritten } from "@/ui/keepAsWritten";
import { SupportText } from "@/ui/SupportText";
import { TEXT } from "@/ui/scale";

import GrammarSupportCell, { bodyText, GrammarExampleSupport, GrammarExplainBlock } from "./GrammarSupport";
import { GrammarText } from "./GrammarText";
import { PairRow } from "./PairRow";
import { stripArabicFromText } from "./stripArabicFromText";

/** As many blocks as fill a tall screen, and as many as an old phone draws without a halt. */
const STEP = 12;

/** A page of grammar. The first screen stands at once; the rest of a long page follows in steps. */
export function GrammarBlocks({ blocks }: { blocks: readonly GrammarBlock[] }) {
  const [steps, setSteps] = useState(1);
  const complete = steps * STEP >= blocks.length;
  useEffect(() => {
    if (complete) return;
    // A pause between two steps lets a finger in.
    const timer = setTimeout(() => setSteps(steps + 1), 16);
    return () => clearTimeout(timer);
  }, [complete, steps]);

  return Array.from({ length: Math.min(steps, Math.ceil(blocks.length / STEP)) }, (_, step) => (
    <Stretch key={step} blocks={blocks} from={step * STEP} />
  ));
}

const Stretch = memo(function Stretch({ blocks, from }: { blocks: readonly GrammarBlock[]; from: number }) {
  return (
    <View style={styles.stretch}>
      {blocks.slice(from, from + STEP).map((block, index) => (
        <Block key={index} block={block} />
      ))}
    </View>
  );
});

function Block({ block }: { block: GrammarBlock }) {
  switch (block.kind) {
    case "heading":
      return <HeadingBlock block={block} />;
    case "text":
      return <ParagraphBlock block={block} />;
    case "support":
      return <SupportBlock block={block} />;
    case "arabic":
      return <GrammarExplainBlock bundle={block} />;
    case "rows":
      return <RowsBlock block={block} />;
    case "examples":
      return <ExamplesBlock block={block} />;
    case "conjugation":
      return <ConjugationBlock block={block} />;
    case "columns":
      return <ColumnsBlock block={block} />;
    case "comparison":
      return <ComparisonBlock block={block} />;
    case "table":
      return <TableBlock block={block} />;
    case "longLines":
      return <LongLinesBlock block={block} />;
  }
}

function HeadingBlock({ block: { look, es, label, apart } }: { block: Heading }) {
  const { isRtl } = useLessonSupport();
  const { level, style } = HEADINGS[look];
  const heading = { role: "heading", "aria-level": level, textBreakStrategy: "balanced" } as const;
  if (label && es === "{}") {
    return <SupportText {...heading} text={label} style={[styles.heading, style, isRtl && styles.right]} />;
  }
  return <GrammarText {...heading} es={es} label={label} style={[styles.heading, style, apart && styles.apart]} />;
}

function SupportBlock({ block }: { block: Support }) {
  switch (block.look) {
    case "explanation":
      return <GrammarExplainBlock bundle={block} />;
    case "note":
      return <GrammarSupportCell bundle={block} style={bodyText} />;
    case "example":
      return <GrammarExampleSupport bundle={block} />;
    default:
      return <GrammarSupportText bundle={block} />;
  }
}

function RowsBlock({ block }: { block: Rows }) {
  return (
    <View style={styles.rows}>
      {block.lang
        ? block.rows.map((row) => (
            <PairRow key={row.es} row={row} bar>
              <ArabicHalf {...row} />
            </PairRow>
          ))
        : block.rows.map((row) => <PairRow key={row.es} row={row} bar />)}
    </View>
  );
}

/** A Spanish example keeps its own order in the Arabic line. */
function ArabicHalf({ example, ar }: ArabicRow) {
  return (
    <View style={styles.half}>
      {ar ? (
        <SupportText lang="ar" text={example ? `\u2066${example}\u2069 · ${ar}` : ar} style={styles.accent} />
      ) : (
        <Text style={[styles.accent, styles.right]}>{example}</Text>
      )}
    </View>
  );
}

function ParagraphBlock({ block }: { block: Paragraph }) {
  const { es, look, label, runOn } = block;
  const paragraphs = typeof es === "string" ? [es] : es;
  return (
    <>
      {paragraphs.map((paragraph, index) => (
        <GrammarText
          key={index}
          ref={look === "example" ? keepAsWritten : undefined}
          es={paragraph}
          label={label}
          style={[styles.text, look && styles[look]]}
          after={runOn && block.ar ? <GrammarInlineSupport bundle={block} style={styles.runOn} /> : null}
        />
      ))}
      {block.ar && !runOn ? <GrammarSupportText bundle={block} /> : null}
    </>
  );
}

/** What the lesson teaches. Translated by a browser, "quiero", "quieres" and "quiere" would be one. */
const Panel = ({ style, ...rest }: ComponentProps<typeof View>) => (
  <View ref={keepAsWritten} style={[styles.panel, style]} {...rest} />
);

function ExamplesBlock({ block }: { block: ExampleBox }) {
  return (
    <Panel style={styles.examples}>
      {block.lines.map((line, index) => (
        <GrammarText
          key={index}
          es={line.es}
          label={line.label}
          style={styles.text}
          after={line.ar ? <GrammarInlineSupport bundle={line} /> : null}
        />
      ))}
    </Panel>
  );
}

const PERSONS = ["Yo", "Tú", "Él/Ella/Usted", "Nosotros/as", "Vosotros/as", "Ellos/Ellas/Ustedes"];

function ConjugationBlock({ block: { forms, boldForm } }: { block: Conjugation }) {
  return (
    <Panel>
      {forms.map((form, index) => (
        <GrammarText
          key={index}
          es={boldForm ? `**${PERSONS[index]} ${form}**` : `**${PERSONS[index]}** ${form}`}
          style={styles.cell}
        />
      ))}
    </Panel>
  );
}

/** A cell whose Arabic word stands only where the learner reads Arabic. */
function TablaCelda({ children }: { children: string }) {
  const { simpleCourse } = useLessonSupport();
  return <Text style={styles.cell}>{simpleCourse ? stripArabicFromText(children) : children}</Text>;
}

function ColumnsBlock({ block: { columns, header } }: { block: Columns }) {
  const { simpleCourse } = useLessonSupport();
  return (
    <Panel>
      <View style={styles.columns}>
        {columns.map(({ caption }) => (
          <Text key={caption} style={styles.caption}>
            {caption}
          </Text>
        ))}
      </View>
      <View style={styles.columns}>
        {columns.map(({ caption, cells }) => (
          <View key={caption} style={styles.column}>
            {header ? (
              <Text style={[styles.cell, styles.bold]}>{simpleCourse ? header.simple : header.full}</Text>
            ) : null}
            {cells.map((cell) =>
              header ? (
                <TablaCelda key={cell}>{cell}</TablaCelda>
              ) : (
                <Text key={cell} style={styles.cell}>
                  {cell}
                </Text>
              ),
            )}
          </View>
        ))}
      </View>
    </Panel>
  );
}

function ComparisonBlock({ block: { header, tenses } }: { block: Comparison }) {
  return (
    <>
      <Panel style={styles.comparisonHeader}>
        {header.map((cell) => (
          <Text key={cell} style={[styles.cell, styles.bold]}>
            {cell}
          </Text>
        ))}
      </Panel>
      {tenses.map(({ name, es, ar }) => (
        <Panel key={name}>
          <Text style={styles.cell}>{name}</Text>
          <GrammarText es={es} style={styles.cell} />
          <Text style={[styles.cell, styles.arabicCell]}>
            {ar.split("**").map((run, index) => (
              <SupportText
                key={index}
                inline
                lang="ar"
                text={run}
                style={[styles.cellText, index % 2 ? styles.bold : null]}
              />
            ))}
          </Text>
        </Panel>
      ))}
    </>
  );
}

function LongLinesBlock({ block: { lines } }: { block: LongLines }) {
  return (
    <ScrollView horizontal tabIndex={0} style={styles.longLines} contentContainerStyle={styles.longLinesContent}>
      <View ref={keepAsWritten}>
        {lines.map((line) => (
          <Text key={line} numberOfLines={1} style={styles.longLine}>
            {line}
          </Text>
        ))}
      </View>
    </ScrollView>
  );
}

function TableBlock({ block: { header, rows, numbered } }: { block: Table }) {
  return (
    <Panel style={styles.table}>
      {[header, ...rows].map((row, index) => (
        <View key={index} style={styles.tableRow}>
          {row.map((cell, column) => (
            <Text
              key={cell}
              style={[
                styles.cell,
                styles.tableCell,
                numbered && column === 0 && styles.narrow,
                index === 0 && styles.bold,
              ]}
            >
              {cell}
            </Text>
          ))}
        </View>
      ))}
    </Panel>
  );
}

const centred = (fontSize: number, look?: TextStyle): TextStyle => ({
  fontSize,
  lineHeight: Math.round(fontSize * 1.3),
  textAlign: "center",
  ...look,
});
const left = (fontSize: number, look?: TextStyle) => centred(fontSize, { textAlign: "left", ...look });

const HEADINGS: Record<HeadingLook, { level: number; style: TextStyle }> = {
  title: { level: 1, style: centred(28, { marginTop: 8 }) },
  section: { level: 2, style: centred(18, { marginTop: 20, paddingTop: 20, borderTopWidth: 1, borderColor: LINE }) },
  mood: {
    level: 2,
    style: centred(24, { marginTop: 20, paddingTop: 20, borderTopWidth: 1, borderColor: LINE, color: "#8e44ad" }),
  },
  rule: { level: 3, style: centred(20, { marginTop: 8 }) },
  chapter: { level: 2, style: left(22, { marginTop: 28 }) },
  part: { level: 3, style: left(18, { marginTop: 12 }) },
  question: { level: 3, style: left(16, { color: GREEN }) },
  group: { level: 4, style: left(17, { marginTop: 12, color: GREEN }) },
};

// What only browsers know: they skip what is far from the screen, and break a heading into lines of like length.
const onWeb = (style: object): ViewStyle & TextStyle => (Platform.OS === "web" ? style : {});
const skipped = onWeb({ contentVisibility: "auto", containIntrinsicSize: "auto 1200px" });
const balanced = onWeb({ textWrap: "balance" });

const styles = StyleSheet.create({
  stretch: skipped,
  heading: { ...balanced, fontWeight: "700", color: INK, marginBottom: 8 },
  apart: { marginTop: 40 },
  text: { ...TEXT.body, color: "#333", marginBottom: 8 },
  note: { fontStyle: "italic", color: GREY },
  example: { fontStyle: "italic", marginLeft: 8 },
  runOn: { fontStyle: "normal", color: "#000" },
  rows: { marginBottom: 16 },
  panel: { marginBottom: 18, padding: 8, gap: 4, borderRadius: 10, backgroundColor: "#f5f5f5" },
  examples: { paddingHorizontal: 12, backgroundColor: "#f9fbe7" },
  cell: {
    fontSize: 15,
    lineHeight: 21,
    color: "#333",
    textAlign: "center",
    paddingVertical: 5,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: "#fff",
  },
  cellText: { fontSize: 15 },
  arabicCell: { writingDirection: "rtl", lineHeight: 26 },
  bold: { fontWeight: "700", color: INK },
  columns: { flexDirection: "row", gap: 4 },
  column: { flex: 1, gap: 4 },
  caption: {
    ...balanced,
    flex: 1,
    paddingVertical: 6,
    borderRadius: 4,
    fontSize: 18,
    lineHeight: 24,
    fontWeight: "700",
    textAlign: "center",
    color: "#fbc02d",
    backgroundColor: INK,
  },
  comparisonHeader: { marginBottom: 8 },
  table: { marginBottom: 12, gap: 0 },
  tableRow: { flexDirection: "row", alignItems: "center", borderBottomWidth: 1, borderBottomColor: "#e0e0e0" },
  tableCell: { flex: 2, alignSelf: "stretch" },
  narrow: { flex: 1 },
  half: { flex: 1 },
  accent: { fontSize: 15, lineHeight: 21, fontWeight: "700", color: GREEN },
  right: { textAlign: "right" },
  longLines: { marginBottom: 18, borderRadius: 10, backgroundColor: "#f5f5f5" },
  longLinesContent: { padding: 12 },
  longLine: { fontSize: 15, lineHeight: 26, fontWeight: "700", color: INK },
});
