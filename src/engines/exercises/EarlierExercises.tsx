import { EjerciciosInteractivos } from "./EjerciciosInteractivos";
import { EARLIER_MODE } from "./modes";
import type { ExercisesProps } from "./useExercises";

/** The exercises in blue, in random order and with gaps to fill. */
export function EarlierExercises(props: ExercisesProps) {
  return <EjerciciosInteractivos {...props} mode={EARLIER_MODE} />;
}
