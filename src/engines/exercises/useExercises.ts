import { useEffect, useEffectEvent, useRef, useState } from "react";

import { ejercicioCorrecto, type Answer, type Matches } from "./judge";
import type { Mode } from "./modes";
import { layOut } from "./prepare";
import type { Ejercicio, ExerciseProgress } from "./types";

/** What belongs to one exercise, by its place in the whole list. */
type ByPosition<T> = Record<number, T | undefined>;

export type ExercisesProps = {
  ejercicios?: Ejercicio[];
  /** Called once, when every exercise is right for the first time. */
  onComplete?: () => void;
  onProgressChange?: (progress: ExerciseProgress) => void;
};

const NONE: Ejercicio[] = [];

export function useExercises({ ejercicios = NONE, onComplete, onProgressChange }: ExercisesProps, mode: Mode) {
  const prepare = () => ({ content: JSON.stringify(ejercicios), layouts: layOut(ejercicios, mode.shuffle) });
  const [list, setList] = useState(ejercicios);
  const [{ content, layouts }, setPrepared] = useState(prepare);
  const [answers, setAnswers] = useState<ByPosition<Answer>>({});
  const [feedback, setFeedback] = useState<ByPosition<string>>({});
  const [matches, setMatches] = useState<ByPosition<Matches>>({});

  if (ejercicios !== list) {
    setList(ejercicios);
    if (mode.renewEqualList || JSON.stringify(ejercicios) !== content) {
      setPrepared(prepare());
      setMatches({});
    }
  }

  const isRight = (position: number, answer = answers[position]) => {
    const ejercicio = ejercicios[position];
    if (mode.hidden.includes(ejercicio.tipo)) return false;
    return ejercicioCorrecto(ejercicio, { answer, layout: layouts[position], matches: matches[position] });
  };

  const reported = useRef<ExerciseProgress>(undefined);
  const completed = useRef(false);
  const recount = useEffectEvent(() => {
    const total = ejercicios.length;
    const correct = ejercicios.filter((_, position) => isRight(position)).length;
    if (reported.current?.correct !== correct || reported.current.total !== total) {
      reported.current = { correct, total };
      onProgressChange?.({ correct, total });
    }
    if (!completed.current && correct === total && total > 0) {
      console.log(`🎯 EjerciciosInteractivos: Disparando onComplete (${correct}/${total})`);
      completed.current = true;
      onComplete?.();
    }
  });
  // Only a stored answer starts a recount; new matches or a new list show at the next one.
  useEffect(() => recount(), [answers]);

  return {
    ejercicios,
    layouts,
    answers,
    feedback,
    matches,
    isRight,
    handleInput: (position: number, answer: Answer) => setAnswers((current) => ({ ...current, [position]: answer })),
    tellFeedback: (position: number, change: (current: string) => string) =>
      setFeedback((current) => ({ ...current, [position]: change(current[position] ?? "") })),
    changeMatches: (position: number, next: Matches) => setMatches((current) => ({ ...current, [position]: next })),
  };
}
