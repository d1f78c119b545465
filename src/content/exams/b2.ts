import type { PreguntaExamenConId } from "@/engines/exams/types";

import { elige, tema } from "./kinds";

/**
 * The questions of the B2 exam. Devices remember a question by its id, which comes from its place
 * in its unit: correct a question where it stands, but never remove or move one.
 */
export const PREGUNTAS_EXAMEN_B2: PreguntaExamenConId[] = [
  ...tema("trabajo", "Mundo Laboral Avanzado", [
    elige('¿Qué significa "conciliación laboral"?', "Equilibrar el trabajo y la vida personal", "Resolver un conflicto con la empresa", "Negociar un aumento de sueldo", "Trabajar para dos empresas a la vez"),
  ]),
];
