import { useRouter, type Href } from "expo-router";
import Book from "icons/book";
import BookOpen from "icons/book-open";
import GraduationCap from "icons/graduation-cap";
import Library from "icons/library";
import Messages from "icons/messages-square";
import Mic from "icons/mic";
import PencilLine from "icons/pencil-line";
import Type from "icons/type";
import Volume2 from "icons/volume-2";
import { useEffect } from "react";
import { StyleSheet, Text } from "react-native";

import {
  A1_COURSE_MENU,
  A1_COURSE_SECTIONS,
  A1_EXAM_CLASS_INDEX,
  A1_MENU_FREE_IDS,
  A1_ORAL_CLASS_INDEX,
  getA1UnitClassIndex,
} from "@/content/a1/course";
import { A1 } from "@/content/lessons/course";
import { useAdClassGate } from "@/lesson/ads/useAdClassGate";
import { unitIcon } from "@/lesson/icons";
import { useSchoolLocale } from "@/lesson/SchoolLocaleProvider";
import { useLessonSupport } from "@/lesson/support";
import { useUserProgress } from "@/progress/UserProgressProvider";
import { useUser } from "@/session/UserProvider";
import { GREEN, GREY, INK } from "@/ui/colors";
import { Door } from "@/ui/Door";
import type { IconDrawing } from "@/ui/Icon";
import { LoadingView } from "@/ui/LoadingView";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

const MENU: Record<string, { icon: IconDrawing; to: Href }> = {
  alfabeto: { icon: Type, to: "/(tabs)/indice" },
  fonetica: { icon: Volume2, to: "/(tabs)/FoneticaMenuScreen" },
  frases: { icon: PencilLine, to: "/(tabs)/AprendeComponerFrasesScreen" },
  vocabulario: { icon: Book, to: "/(tabs)/VocabularioScreen?a1Menu=vocabulario" },
  gramatica: { icon: Library, to: "/(tabs)/GramaticaScreen?nivel=A1" },
  robot: { icon: Messages, to: "/(tabs)/HablarEspanolScreen" },
};

export function A1Acceso() {
  const router = useRouter();
  const { firebaseUser } = useUser();
  const { progress, isLoading, reloadProgress } = useUserProgress();
  const { copy } = useSchoolLocale();
  const { pick, simpleCourse } = useLessonSupport();
  const { isAccessible, promptUnlock, reload, AdLoadingModal } = useAdClassGate({
    scope: "a1-units",
    userId: firebaseUser?.uid ?? null,
  });

  useEffect(() => {
    void reloadProgress();
  }, [reloadProgress]);

  const { unitsCompleted, oralPassed, writtenPassed } = progress.A1;
  useEffect(() => {
    console.log("📊 Progreso A1 actualizado:", unitsCompleted);
  }, [unitsCompleted]);

  if (isLoading) return <LoadingView />;

  const open = (to: Href) => () => router.push(to);
  const openGated = (classIndex: number, to: Href) => async () =>
    promptUnlock(classIndex, open(to), undefined, await reload());

  const nextUnit = A1.units.find((unit) => !unitsCompleted[unit - 1] && isAccessible(getA1UnitClassIndex(unit)));
  const { oralExpression, finalExam } = A1_COURSE_SECTIONS;
  return (
    <Page
      header={
        <Press onPress={open(copy.hubRoute)} style={styles.back}>
          <Text style={styles.backText}>{copy.backLabel}</Text>
        </Press>
      }
      contentStyle={styles.list}
    >
      <Text role="heading" aria-level={1} style={styles.title}>
        {copy.courseTitle}
      </Text>
      <SupportText text={copy.courseSupportTitle} align="center" style={styles.supportTitle} />

      {A1_COURSE_MENU.map(({ id, title, hint }, classIndex) => {
        const { icon, to } = MENU[id] ?? { icon: BookOpen, to: "/" };
        const free = A1_MENU_FREE_IDS.has(id);
        return (
          <Entry
            key={id}
            icon={icon}
            lines={[title.es, pick(title)]}
            hints={hint && [hint.es, pick(hint)]}
            locked={!free && !isAccessible(classIndex)}
            onPress={free ? open(to) : openGated(classIndex, to)}
          />
        );
      })}
      {A1.units.map((unit) => {
        const classIndex = getA1UnitClassIndex(unit);
        return (
          <Entry
            key={unit}
            icon={unitIcon(unit)}
            lines={[copy.unitLabel(unit), copy.unitSupportLabel(unit)]}
            locked={!isAccessible(classIndex)}
            done={unitsCompleted[unit - 1] && isAccessible(classIndex)}
            next={unit === nextUnit}
            // A newcomer begins at the top, with the alphabet.
            inView={unit === nextUnit && unit > 1}
            onPress={() => promptUnlock(classIndex, open(A1.unit(unit)))}
          />
        );
      })}
      <Entry
        icon={Mic}
        lines={[oralExpression.title.es, pick(oralExpression.title)]}
        locked={!isAccessible(A1_ORAL_CLASS_INDEX)}
        done={oralPassed}
        onPress={openGated(A1_ORAL_CLASS_INDEX, "/A1_Acceso/clases/ExpresionOral")}
      />
      <Entry
        icon={GraduationCap}
        lines={[simpleCourse ? finalExam.title.es : copy.finalExam, pick(finalExam.title)]}
        locked={!isAccessible(A1_EXAM_CLASS_INDEX)}
        done={writtenPassed}
        onPress={openGated(A1_EXAM_CLASS_INDEX, A1.exam)}
      />
      <AdLoadingModal />
    </Page>
  );
}

type EntryProps = {
  icon: IconDrawing;
  /** In Spanish, then in the support language. */
  lines: [string, string];
  hints?: [string, string];
  locked: boolean;
  done?: boolean;
  next?: boolean;
  inView?: boolean;
  onPress: () => void;
};

function Entry({ icon, lines: [es, support], hints, locked, done, next, inView, onPress }: EntryProps) {
  return (
    <Door
      icon={icon}
      title={es}
      support={support + (done ? " ✓" : "")}
      state={locked ? "locked" : done ? "done" : next ? "next" : undefined}
      inView={inView}
      onPress={onPress}
    >
      {hints ? (
        <>
          <Text style={styles.hint}>{hints[0]}</Text>
          <SupportText text={hints[1]} style={styles.hint} />
        </>
      ) : null}
    </Door>
  );
}

const styles = StyleSheet.create({
  back: { alignSelf: "flex-start", minHeight: 48, justifyContent: "center", paddingHorizontal: 16 },
  backText: { ...TEXT.body, fontWeight: "600", color: GREEN },
  list: { gap: 12 },
  title: { ...TEXT.display, fontWeight: "800", textAlign: "center", color: INK },
  supportTitle: { ...TEXT.large, marginTop: -6, marginBottom: 8, color: GREY },
  hint: { ...TEXT.small, color: "#e8d98a" },
});
