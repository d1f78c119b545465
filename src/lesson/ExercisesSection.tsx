import { useMemo, useState, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";

import { alertsOf } from "@/content/lessons/alerts";
import { HEADINGS, type Unit } from "@/content/lessons/unit";
import { EjerciciosInteractivos } from "@/engines/exercises/EjerciciosInteractivos";
import type { ExerciseProgress } from "@/engines/exercises/types";
import { INK } from "@/ui/colors";
import { gradient } from "@/ui/gradient";
import { Press } from "@/ui/Press";
import { RADIUS, TEXT } from "@/ui/scale";

import { SectionTitle } from "./sections";
import { LessonSupportText, useLessonSupport } from "./support";

type Props = {
  unit: Unit;
  /** Stands between the title and the exercises. */
  guide?: ReactNode;
  onComplete: () => void;
  onFinish: () => void;
};

export function ExercisesSection({ unit, guide, onComplete, onFinish }: Props) {
  const { lang, variant } = useLessonSupport();
  const alerts = alertsOf(unit);
  const exercises = useMemo(() => unit.exercises(lang), [unit, lang]);
  const [done, setDone] = useState<ExerciseProgress>({ correct: 0, total: 0 });

  function handleProgress(progress: ExerciseProgress) {
    setDone(progress);
    const { correct, total } = progress;
    if (unit.tour) console.log(`📊 Progress debug: correct=${correct}, total=${total}, ejercicios.length=${total}`);
  }

  return (
    <>
      <SectionTitle text={unit.headings.exercises ?? HEADINGS.exercises} spoken={null} />
      {guide}
      <ProgressBar {...done} />
      <EjerciciosInteractivos ejercicios={exercises} onComplete={onComplete} onProgressChange={handleProgress} />
      <Press onPress={onFinish} style={styles.finish}>
        <Text style={styles.finishText}>{alerts.finishBtnEs[variant]}</Text>
        <LessonSupportText bundle={alerts.finishBtn} style={styles.finishSupport} />
      </Press>
    </>
  );
}

function barColor(percent: number) {
  if (percent < 34) return "#e53935";
  return percent < 67 ? "#fb8c00" : "#79A890";
}

function ProgressBar({ correct, total }: ExerciseProgress) {
  const percent = total ? Math.round((correct / total) * 100) : 0;
  return (
    <View
      role="progressbar"
      aria-label="Ejercicios correctos"
      aria-valuenow={percent}
      aria-valuemin={0}
      aria-valuemax={100}
      style={styles.progress}
    >
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${percent}%`, backgroundColor: barColor(percent) }]} />
      </View>
      <Text style={styles.percent}>{percent}%</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { flexDirection: "row", alignItems: "center", gap: 12, marginVertical: 12 },
  track: { flex: 1, height: 12, borderRadius: 6, overflow: "hidden", backgroundColor: "#e3e9e6" },
  fill: { height: "100%", borderRadius: RADIUS.small },
  percent: { ...TEXT.body, minWidth: 44, textAlign: "right", fontWeight: "700", color: INK },
  finish: {
    minHeight: 60,
    alignItems: "center",
    justifyContent: "center",
    marginTop: 16,
    padding: 12,
    borderRadius: RADIUS.medium,
    ...gradient(["#9DC3AA", "#79A890"]),
  },
  finishText: { ...TEXT.large, fontWeight: "700", color: INK },
  finishSupport: { ...TEXT.body, color: INK, textAlign: "center" },
});
