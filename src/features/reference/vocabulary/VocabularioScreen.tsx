import { useLocalSearchParams, useRouter } from "expo-router";
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";

import { A1_VOCABULARY } from "@/content/a1/vocabulary";
import { VOCABULARIO_UI, VOCABULARY, type Word } from "@/content/reference/vocabulary";
import type { SupportTexts } from "@/content/translated";
import { Gated } from "@/lesson/ads/Gated";
import { useA1MenuScreenGate } from "@/lesson/ads/useScreenGates";
import { useSchoolLocale } from "@/lesson/SchoolLocaleProvider";
import { BLUE, GREEN, INK, PALE_GREEN, TRUE_COLOUR } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { ObjectPicture } from "@/ui/pictures/ObjectPicture";
import { Press } from "@/ui/Press";
import { useSupportLanguage } from "@/ui/supportLanguage";
import { SupportText } from "@/ui/SupportText";

import { HouseDiagram } from "./HouseDiagram";
import { HumanBodyDiagram } from "./HumanBodyDiagram";
import { ROOM_OBJECTS } from "./roomObjects";
import { TopicFold } from "./TopicFold";
import { SpeakButton, VocabRow, VocabText } from "./VocabText";

const MORE_WORDS: SupportTexts = {
  ar: "كلمات أخرى للمستوى A1",
  fr: "D’autres mots du niveau A1",
  en: "More words for level A1",
};

const LEAF_COLORS = ["#1565c0", "#00796b", "#6a1b9a", "#c62828", "#2e7d32", "#ad1457", "#a84300", "#455a64"];

/** The days as calendars in Spain write them. */
const DAY_LETTERS = "LMXJVSD";

const SPOKEN_COLORS = 7;
const CIRCLED_NUMBERS = 11;

function WordCard({ title, children }: PropsWithChildren<{ title: SupportTexts }>) {
  return (
    <View style={styles.card}>
      <SupportText text={title} role="heading" aria-level={2} align="left" style={styles.cardTitle} />
      {children}
    </View>
  );
}

/** The translation of the whole page stands left, under its drawing. */
const Hint = ({ text }: { text: SupportTexts }) => <SupportText text={text} align="left" style={styles.hint} />;

function PicturedRow({ es, picture, silent }: { es: string; picture: ReactNode; silent?: boolean }) {
  const arabic = useSupportLanguage() === "ar";
  return (
    <View style={styles.row}>
      {picture}
      <VocabText es={es} style={[styles.rowText, arabic && styles.wide]} />
      {silent ? null : <SpeakButton es={es} />}
    </View>
  );
}

/** The leaf of a calendar: a day's letter or a month's number. */
const Leaf = ({ text, index }: { text: string; index: number }) => (
  <View aria-hidden style={[styles.leaf, { backgroundColor: LEAF_COLORS[index % LEAF_COLORS.length] }]}>
    <Text allowFontScaling={false} style={styles.leafText}>
      {text}
    </Text>
  </View>
);

const Numeral = ({ value }: { value: number }) =>
  value < CIRCLED_NUMBERS ? (
    <View aria-hidden style={styles.circle}>
      <Text allowFontScaling={false} style={styles.digit}>
        {value}
      </Text>
    </View>
  ) : (
    <Text aria-hidden allowFontScaling={false} style={styles.numeral}>
      {value}
    </Text>
  );

const spokenRows = (words: Word[]) => words.map(({ es }) => <VocabRow key={es} es={es} />);

function VocabularyPage() {
  const router = useRouter();
  const { copy } = useSchoolLocale();
  const ui = VOCABULARIO_UI;
  const { body, house, rooms, seasons, days, months, colors, instruments, numbers, fruits, animals, family } =
    VOCABULARY;
  return (
    <Page background={PALE_GREEN} contentStyle={styles.page}>
      <Press onPress={() => router.push("/(tabs)/A1_Acceso")} style={styles.back}>
        <Text style={styles.backText}>{copy.courseMenuBack}</Text>
      </Press>
      <SupportText text={ui.title} role="heading" aria-level={1} align="center" style={styles.title} />
      <SupportText text={ui.welcome} align="center" />

      <WordCard title={ui.bodyTitle}>
        <View style={styles.diagram}>
          <HumanBodyDiagram />
        </View>
        <Hint text={ui.bodyHint} />
        {spokenRows(body)}
      </WordCard>
      <WordCard title={ui.houseTitle}>
        <View style={styles.diagram}>
          <HouseDiagram />
        </View>
        <Hint text={ui.houseHint} />
        {spokenRows(house)}
      </WordCard>
      <WordCard title={ui.roomObjectsTitle}>
        {rooms.map(({ name, objects }) => (
          <View key={name} style={styles.room}>
            <Text role="heading" aria-level={3} style={styles.roomName}>
              {name}
            </Text>
            {objects.map(({ es }) => (
              <PicturedRow key={es} es={es} silent picture={<Icon of={ROOM_OBJECTS[es]} size={20} color={GREEN} />} />
            ))}
          </View>
        ))}
      </WordCard>
      <WordCard title={ui.seasonsTitle}>
        {seasons.map(({ es, picture }) => (
          <PicturedRow key={es} es={es} picture={<ObjectPicture of={picture} size={22} />} />
        ))}
      </WordCard>
      <WordCard title={ui.daysTitle}>
        {days.map(({ es }, day) => (
          <PicturedRow key={es} es={es} picture={<Leaf text={DAY_LETTERS[day]} index={day} />} />
        ))}
      </WordCard>
      <WordCard title={ui.monthsTitle}>
        {months.map(({ es }, month) => (
          <PicturedRow key={es} es={es} picture={<Leaf text={`${month + 1}`} index={month} />} />
        ))}
      </WordCard>
      <WordCard title={ui.colorsTitle}>
        {colors.map(({ es, color }, index) => (
          <PicturedRow
            key={es}
            es={es}
            silent={index >= SPOKEN_COLORS}
            picture={<View style={[styles.swatch, { backgroundColor: color }, color === "#fff" && styles.outlined]} />}
          />
        ))}
      </WordCard>
      <WordCard title={ui.instrumentsTitle}>
        {instruments.map(({ es, picture }) => (
          <PicturedRow key={es} es={es} picture={<ObjectPicture of={picture} size={28} />} />
        ))}
      </WordCard>
      <WordCard title={ui.numbersTitle}>
        {numbers.map(({ es }, value) => (
          <PicturedRow key={es} es={es} silent={value >= CIRCLED_NUMBERS} picture={<Numeral value={value} />} />
        ))}
      </WordCard>
      {[
        { title: ui.fruitsTitle, words: fruits },
        { title: ui.animalsTitle, words: animals },
        { title: ui.familyTitle, words: family },
      ].map(({ title, words }) => (
        <WordCard key={title.en} title={title}>
          {words.map(({ es, picture }) => (
            <PicturedRow key={es} es={es} picture={<ObjectPicture of={picture} size={34} />} />
          ))}
        </WordCard>
      ))}

      <SupportText text={MORE_WORDS} role="heading" aria-level={2} align="center" style={styles.more} />
      {A1_VOCABULARY.map((topic) => (
        <TopicFold key={topic.title.es} {...topic} />
      ))}
    </Page>
  );
}

export function VocabularioScreen() {
  const fromMenu = useLocalSearchParams<{ a1Menu?: string }>().a1Menu === "vocabulario";
  return (
    <Gated {...useA1MenuScreenGate(fromMenu ? "vocabulario" : "")}>
      <VocabularyPage />
    </Gated>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  back: {
    alignSelf: "flex-start",
    minHeight: 48,
    justifyContent: "center",
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: GREEN,
  },
  backText: { fontSize: 16, fontWeight: "700", color: "#fff" },
  title: { fontSize: 28, fontWeight: "700", color: INK },
  // On a small phone the drawing needs the whole of its card.
  diagram: { marginHorizontal: -16 },
  card: { padding: 16, borderRadius: 18, backgroundColor: "#fff" },
  cardTitle: { marginBottom: 8, fontSize: 20, fontWeight: "700", color: INK },
  hint: { marginBottom: 12, fontSize: 14 },
  room: { marginBottom: 12 },
  roomName: { marginVertical: 4, fontSize: 18, fontWeight: "700", color: INK },
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 10 },
  rowText: { flexShrink: 1, fontSize: 19, lineHeight: 30, fontWeight: "500", color: "#333" },
  wide: { flexGrow: 1 },
  leaf: { width: 20, height: 20, alignItems: "center", justifyContent: "center", borderRadius: 4 },
  leafText: { fontSize: 13, lineHeight: 16, fontWeight: "700", color: "#fff" },
  swatch: { ...TRUE_COLOUR, width: 30, height: 30, borderRadius: 15 },
  outlined: { borderWidth: 1, borderColor: "#bbb" },
  circle: {
    width: 30,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 15,
    backgroundColor: BLUE,
  },
  digit: { fontSize: 17, lineHeight: 21, fontWeight: "700", color: "#fff" },
  numeral: { width: 42, fontSize: 32, lineHeight: 40, fontWeight: "700", color: BLUE, textAlign: "center" },
  more: { marginTop: 12, fontSize: 20, fontWeight: "700", color: INK },
});
