import type { PreguntaExamenConId } from "@/engines/exams/types";

import { elige, tema } from "./kinds";

/**
 * The questions of the B1 exam. Devices remember a question by its id, which comes from its place
 * in its topic: correct a question where it stands, but never remove or move one.
 */
export const PREGUNTAS_EXAMEN_B1: PreguntaExamenConId[] = [
  ...tema("trabajo", "Empleo y Profesiones", [
    elige("El documento que resume tu experiencia laboral es...", "el currículum", "la nómina", "el contrato", "el finiquito"),
    elige('¿Qué significa "estar de baja"?', "No trabajar por enfermedad", "Ganar menos que antes", "Dejar el trabajo para siempre", "Trabajar media jornada"),
  ]),
];
