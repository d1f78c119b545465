import type { PreguntaExamenConId } from "@/engines/exams/types";

import { PREGUNTAS_EXAMEN_B2 } from "./b2";

/** The units by the key that begins their questions' ids, and how many questions each lends. */
const UNIDADES: Record<string, [unidad: string, preguntas: number]> = {
  trabajo: ["Trabajo", 2],
  vivienda: ["Vivienda", 2],
  salud: ["Salud", 2],
  tecnologia: ["Tecnología", 2],
  educacion: ["Educación", 2],
  medioambiente: ["Medio Ambiente", 2],
  economia: ["Economía", 2],
  politica: ["Política", 2],
  cultura: ["Cultura", 2],
  ciencia: ["Ciencia", 2],
  gramatica: ["Gramática", 10],
};

/** The first questions of each unit of the B2 bank, under shorter labels. */
export const PREGUNTAS_EXAMEN_B2_ANTERIOR: PreguntaExamenConId[] = PREGUNTAS_EXAMEN_B2.flatMap(
  (pregunta) => {
    const [clave, numero] = pregunta.id.split("_");
    const [unidad, preguntas] = UNIDADES[clave];
    return Number(numero) <= preguntas ? [{ ...pregunta, unidad }] : [];
  },
);
