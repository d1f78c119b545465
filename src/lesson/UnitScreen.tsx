import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { guideOf, HEADINGS, type GuideMoment, type Unit } from "@/content/lessons/unit";
import { PALE_GREEN } from "@/ui/colors";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { RevealScroll } from "@/ui/RevealScroll";
import { RADIUS } from "@/ui/scale";

import { ExercisesSection } from "./ExercisesSection";
import { UnitRobotGuide } from "./robot/UnitRobotGuide";
import { UnitRobotInteractiveTour } from "./robot/UnitRobotInteractiveTour";
import { PRACTICE, UnitRobotPracticeButton } from "./robot/UnitRobotPracticeButton";
import {
  Dialog,
  GrammarSection,
  PhrasesSection,
  SectionTitle,
  VocabularySection,
  wholeDialog,
  WrittenSection,
} from "./sections";
import { FixedUnitHeader, UnitHeader } from "./UnitHeader";
import { useQuietOnLeave } from "./useQuietOnLeave";
import { FOLDED_TOUR, useTourSections } from "./useTourSections";
import { useUnitFinish } from "./useUnitFinish";

/** A lesson, from its phrases to its exercises, as one scrolling page; its tour, where it has one, stays above. */
export function UnitScreen({ unit }: { unit: Unit }) {
  return (
    <RenewOnLeave keptUnder={PRACTICE}>
      <Lesson unit={unit} />
    </RenewOnLeave>
  );
}

function Lesson({ unit }: { unit: Unit }) {
  const insets = useSafeAreaInsets();
  useQuietOnLeave();
  const { finish, complete } = useUnitFinish(unit);
  const { scroller, folded, unfold, showSection, tourCard, lesson, content, section } = useTourSections();
  const { tour, dialogs, headings } = unit;

  const says = (moment: GuideMoment) => {
    const message = tour ? undefined : guideOf(unit, moment);
    return message ? <UnitRobotGuide message={message} moment={moment} /> : null;
  };
  const practice = <UnitRobotPracticeButton unit={unit} />;
  const card = (...ids: Parameters<typeof section>) => {
    const { onLayout, active } = section(...ids);
    return { onLayout, style: [styles.card, active && styles.highlighted] };
  };

  return (
    <View style={[styles.page, { paddingTop: insets.top }]}>
      {tour ? <FixedUnitHeader unit={unit} /> : null}
      <View style={styles.page}>
        {tour ? (
          <View onLayout={tourCard.onLayout} style={styles.tour}>
            <UnitRobotInteractiveTour steps={tour} folded={folded} onUnfold={unfold} onStepChange={showSection} />
          </View>
        ) : null}
        <RevealScroll
          ref={scroller}
          covered={tour && FOLDED_TOUR}
          keyboardShouldPersistTaps="handled"
          {...(tour && lesson)}
        >
          <View {...(tour && content)}>
            <View style={[styles.content, { paddingBottom: insets.bottom + 32 }]}>
              {tour ? null : <UnitHeader unit={unit} />}
              {says("welcome")}
              <View {...card("phrases")}>
                <PhrasesSection unit={unit} />
              </View>
              <View {...card("vocab")}>
                <VocabularySection unit={unit} />
              </View>
              {dialogs.map((lines, index) => (
                <View key={index} {...(index ? { style: styles.card } : card("dialog"))}>
                  {index ? (
                    <SectionTitle text={headings.dialog2 ?? HEADINGS.dialog2} spoken={wholeDialog(lines)} />
                  ) : (
                    <SectionTitle text={headings.dialog ?? HEADINGS.dialog} />
                  )}
                  {index ? null : says("dialog")}
                  <Dialog lines={lines} />
                  {!tour && index === dialogs.length - 1 ? practice : null}
                </View>
              ))}
              {tour ? <View {...card("practice")}>{practice}</View> : null}
              <View {...card("grammar")}>
                <GrammarSection unit={unit} />
              </View>
              {unit.written ? (
                <View {...card("written")}>
                  <WrittenSection unit={unit} />
                </View>
              ) : null}
              <View {...card("exercises", "finish")}>
                <ExercisesSection unit={unit} guide={says("exercises")} onComplete={complete} onFinish={finish} />
              </View>
            </View>
          </View>
        </RevealScroll>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PALE_GREEN },
  tour: { position: "absolute", zIndex: 1, top: 0, width: "100%", maxWidth: 720, alignSelf: "center" },
  content: { width: "100%", maxWidth: 720, alignSelf: "center", padding: 12, gap: 12 },
  // The border is there before it is seen, so that highlighting moves nothing.
  card: {
    padding: 16,
    borderRadius: RADIUS.medium,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: "#fff",
  },
  highlighted: { borderColor: "#fbbf24", backgroundColor: "#fffbeb" },
});
