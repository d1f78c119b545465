import { EjerciciosInteractivos } from "./EjerciciosInteractivos";
import { EARLIER_MODE } from "./modes";
import type { ExercisesProps } from "./useExercises";

/** The engine as it was at first: random order, gap exercises, blue. */
export function EarlierExercises(props: ExercisesProps) {
  return <EjerciciosInteractivos {...props} mode={EARLIER_MODE} />;
}
