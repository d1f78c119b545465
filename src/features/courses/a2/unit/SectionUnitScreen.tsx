import { useRouter } from "expo-router";
import { StyleSheet, Text, View } from "react-native";

import { spokenBody } from "@/content/a2/spoken";
import type { LessonSection, SectionForm, SectionUnitContent } from "@/content/a2/types";
import { A2 } from "@/content/lessons/course";
import { useQuietOnLeave } from "@/lesson/useQuietOnLeave";
import { BackArrow } from "@/ui/BackArrow";
import { GREEN, INK } from "@/ui/colors";
import { ScenePicture } from "@/ui/pictures/ScenePicture";
import { STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { TaughtText } from "@/ui/TaughtText";

import { EjerciciosUnidad } from "./EjerciciosUnidad";
import { Dialogue, Equivalent, Examples, ReadAloudLine, Section, UnitTitle } from "./parts";
import { useNextUnit } from "./useNextUnit";
import { FinishButton } from "../../classes/FinishButton";
import { LessonPage } from "../../classes/LessonPage";

/** Units 4 to 10: sections from the context to written examples, then the exercises. */
export function SectionUnitScreen({ unit }: { unit: SectionUnitContent }) {
  const { number, title, picture, heroImageLabel, sections, examples, ejercicios } = unit;
  const router = useRouter();
  const handleFinish = useNextUnit(number);
  useQuietOnLeave();

  const back = (
    <View style={styles.back}>
      <BackArrow color={GREEN} label="Volver al menú de unidades" onPress={() => router.replace(A2.hub)} />
    </View>
  );
  return (
    <LessonPage header={back} background="#f5f7fa" contentStyle={styles.page}>
      <ScenePicture scene={picture} label={heroImageLabel} height={160} photo={`A2_Unidad${number}`} />
      <UnitTitle title={title} />
      {sections.map((section) => (
        <Section
          key={section.heading}
          heading={section.heading}
          spoken={section.silent ? undefined : (section.spokenHeading ?? section.heading)}
          buttonBelow={section.headingButtonBelow}
        >
          <Body section={section} />
        </Section>
      ))}
      <Section heading="✍️ Ejemplos escritos">
        <Examples examples={examples} />
      </Section>
      <EjerciciosUnidad ejercicios={ejercicios} />
      <FinishButton onPress={handleFinish} />
    </LessonPage>
  );
}

const MARKS: Record<SectionForm, (index: number) => string> = {
  paragraph: () => "",
  bulletList: () => "• ",
  numberedList: (index) => `${index + 1}. `,
  bilingualList: () => "• ",
  wordList: () => "",
  exchange: () => "— ",
};

function Body({ section }: { section: LessonSection }) {
  if (section.form === "dialogue") return <Dialogue lines={section.lines} />;
  const { form, rows } = section;
  const Line = form === "paragraph" || form === "numberedList" ? Text : TaughtText;
  const inPairs = form === "bilingualList" || form === "wordList";
  const spoken = spokenBody(section);
  return (
    <>
      <View style={styles.lines}>
        {rows.map((row, index) => (
          <Line key={row.es} style={styles.text}>
            {MARKS[form](index) + row.es}
            {inPairs ? <Equivalent text={row} /> : null}
          </Line>
        ))}
      </View>
      {spoken ? <ReadAloudLine text={spoken} /> : null}
      {inPairs ? null : (
        <View style={styles.lines}>
          {rows.map(({ ar }, index) => (
            <SupportText key={ar} text={MARKS[form](index) + ar} lang="ar" />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Above the page, in its corner: it has no "top", so that it keeps clear of the phone's edge.
  back: {
    position: "absolute",
    zIndex: 1,
    margin: 2 * STEP,
    borderRadius: 24,
    backgroundColor: "#fff",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.25)",
  },
  page: { gap: 5 * STEP, paddingTop: 16 * STEP },
  lines: { gap: STEP },
  text: { ...TEXT.body, lineHeight: 27, color: INK },
});
