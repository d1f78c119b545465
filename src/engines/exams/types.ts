import type { Par } from "@/engines/exercises/types";

/** A question of the A1 and A2 exams, known by its place in the bank. No `tipo`: multiple choice. */
export type PreguntaExamen = {
  pregunta: string;
  opciones: string[];
  /** The right option's text; empty where the kind has another answer. */
  respuestaCorrecta: string;
  tipo?: "ordenar" | "relacionar";
  ordenCorrecto?: string[];
  pares?: Par[];
  tiempoSegundos?: number;
};

/** A question of the B1 and B2 exams: known by its id, grouped by topic. */
export type PreguntaExamenConId = {
  id: string;
  unidad: string;
  pregunta: string;
  opciones: string[];
  respuestaCorrecta: string;
};
