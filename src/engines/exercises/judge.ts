import { evaluarEscribir, evaluarOral } from "./freeText";
import type { Layout } from "./prepare";
import type { Ejercicio, Par, TipoEjercicio } from "./types";

/** A place among the shown options, places among the tiles, or what was typed or matched, depending on the kind. */
export type Answer = number | Set<number> | string | string[];

/** Places of the left column joined to places of the right one. */
export type Matches = Record<number, number>;

export type Attempt = { answer?: Answer; layout: Layout; matches?: Matches };

export const isPair = ({ pares }: Ejercicio, izquierda: string, derecha: string) =>
  pares?.some((par) => par.izquierda === izquierda && par.derecha === derecha) ?? false;

const typed = (answer?: Answer) => (typeof answer === "string" ? answer.trim() : "");

/** The pairs of which both words are selected. Where a word is the same in both languages, that is two tiles. */
export function pairsSelected({ pares = [] }: Ejercicio, { answer, layout }: Attempt): Par[] {
  const texts = answer instanceof Set ? [...answer].map((place) => layout.tiles[place]) : [];
  return pares.filter(({ izquierda, derecha }) => {
    const left = texts.indexOf(izquierda);
    return left >= 0 && texts.some((text, index) => index !== left && text === derecha);
  });
}

function allPairsMatched(ejercicio: Ejercicio, { layout: { left, right }, matches = {} }: Attempt) {
  return (
    left.length > 0 && left.every((text, place) => place in matches && isPair(ejercicio, text, right[matches[place]]))
  );
}

function allGapsFilled({ solucion }: Ejercicio, { answer }: Attempt) {
  const plain = (text: string) => text.trim().toLowerCase();
  if (!Array.isArray(answer) || answer.length !== solucion?.length) return false;
  return solucion.every((gap, place) => plain(gap) === plain(answer[place]));
}

const RULES: Record<TipoEjercicio, (ejercicio: Ejercicio, attempt: Attempt) => boolean> = {
  opcion_multiple: (_, { answer, layout }) => layout.options.length > 0 && answer === layout.rightOption,
  vocabulario: (ejercicio, attempt) =>
    attempt.layout.tiles.length > 0 && pairsSelected(ejercicio, attempt).length === ejercicio.pares?.length,
  relacionar: allPairsMatched,
  reflexion: (_, { answer }) => typed(answer) !== "",
  escribir: (ejercicio, { answer }) => typed(answer) !== "" && evaluarEscribir(typed(answer), ejercicio).passed,
  oral: (_, { answer }) => typed(answer) !== "" && evaluarOral(typed(answer)).passed,
  completar: allGapsFilled,
  rellenar_huecos: allGapsFilled,
};

export function ejercicioCorrecto(ejercicio: Ejercicio, attempt: Attempt): boolean {
  return RULES[ejercicio.tipo]?.(ejercicio, attempt) ?? false;
}
