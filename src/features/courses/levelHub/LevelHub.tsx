import { useFocusEffect, useRouter, type Href } from "expo-router";
import CircleCheck from "icons/circle-check";
import CirclePlay from "icons/circle-play";
import GraduationCap from "icons/graduation-cap";
import { useCallback, useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";

import type { Translated } from "@/content/translated";
import type { LevelCode } from "@/progress/record";
import { useUserProgress } from "@/progress/UserProgressProvider";
import { GREEN, INK } from "@/ui/colors";
import { Door } from "@/ui/Door";
import type { IconDrawing } from "@/ui/Icon";
import { LoadingView } from "@/ui/LoadingView";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

const ICONS: Record<"play" | "done" | "school", IconDrawing> = {
  play: CirclePlay,
  done: CircleCheck,
  school: GraduationCap,
};

export type HubRow = {
  label: Translated;
  to: Href;
  /** What puts " ✓" after the Spanish label: a unit, counted from 0, or a part of the final exam. */
  done?: number | "oral" | "written";
  icon?: keyof typeof ICONS;
  /** Shown once the row is done, in place of `icon`. */
  doneIcon?: keyof typeof ICONS;
  /** Larger, and apart from the rows above. */
  last?: boolean;
};

type Props = {
  level: LevelCode;
  title: Translated;
  /** Whether the school takes the menu's place in the history or comes on top of it. */
  back: "push" | "replace";
  rows: HubRow[];
  /** Otherwise the menu opens where the learner's next unit is. */
  opensAtTop?: boolean;
};

const SCHOOL = "/(tabs)/SchoolScreen";

/** The menu of a level. Every row is open at all times. */
export function LevelHub({ level, title, back, rows, opensAtTop }: Props) {
  const router = useRouter();
  const { progress, isLoading, reloadProgress } = useUserProgress();
  const { unitsCompleted, oralPassed, writtenPassed } = progress[level];

  // What was finished a moment ago, or on another phone, has its mark at every return.
  useFocusEffect(
    useCallback(() => {
      console.log(`🔄 Actualizando el menú ${level}`);
      void reloadProgress();
    }, [level, reloadProgress]),
  );
  useEffect(() => {
    console.log(`📊 Progreso ${level} actualizado:`, unitsCompleted);
  }, [level, unitsCompleted]);

  if (isLoading) return <LoadingView />;

  function isDone({ done }: HubRow) {
    if (done === "oral") return oralPassed;
    if (done === "written") return writtenPassed;
    return done !== undefined && unitsCompleted[done];
  }

  const next = rows.find((row) => typeof row.done === "number" && !isDone(row));

  return (
    <Page
      header={
        <Press onPress={() => router[back](SCHOOL)} style={styles.back}>
          <Text style={styles.backText}>← Regresar al Menú Principal</Text>
        </Press>
      }
      contentStyle={styles.list}
    >
      <View>
        <Text role="heading" aria-level={1} style={styles.title}>
          {title.es}
        </Text>
        <SupportText text={title.ar} lang="ar" align="center" style={styles.arabicTitle} />
      </View>
      {rows.map((row) => {
        const done = isDone(row);
        const icon = (done && row.doneIcon) || row.icon;
        return (
          <Door
            key={String(row.to)}
            icon={icon && ICONS[icon]}
            iconAtEnd
            title={row.label.es}
            support={row.label.ar}
            lang="ar"
            state={done ? "done" : row === next ? "next" : undefined}
            inView={!opensAtTop && row === next && row !== rows[0]}
            style={row.last && styles.last}
            onPress={() => router.push(row.to)}
          />
        );
      })}
    </Page>
  );
}

const styles = StyleSheet.create({
  back: { alignSelf: "flex-start", minHeight: 48, justifyContent: "center", paddingHorizontal: 16 },
  backText: { ...TEXT.body, fontWeight: "600", color: GREEN },
  list: { gap: 12 },
  title: { ...TEXT.display, fontWeight: "800", textAlign: "center", color: INK },
  arabicTitle: { ...TEXT.heading },
  last: { minHeight: 92, marginTop: 16 },
});
