import type { Ejercicio, Par } from "@/engines/exercises/types";
import type { SupportLanguage } from "@/ui/supportLanguage";

import type { FullyTranslated, SupportTexts } from "../translated";

/** An exercise written once for all support languages. */
type Exercise = (lang: SupportLanguage) => Ejercicio;
type Pairs = (lang: SupportLanguage) => { pares: Par[]; traducidos?: string[] };

/** The builder of a unit's list. */
export const exerciseBuilder =
  (...exercises: Exercise[]) =>
  (lang: SupportLanguage): Ejercicio[] =>
    exercises.map((exercise) => exercise(lang));

/** What is asked of the learners of each language; their Spanish may be part of it. */
type Question = (lang: SupportLanguage) => string;

type Choice = {
  question: Question;
  /** Spanish texts, or words of the support language in questions about a translation. */
  options: (string | SupportTexts)[];
  /** Index of the right option. */
  answer: number;
  why: FullyTranslated;
};

export const choice =
  ({ question, options, answer, why }: Choice): Exercise =>
  (lang) => ({
    tipo: "opcion_multiple",
    pregunta: question(lang),
    opciones: options.map((option) => (typeof option === "string" ? option : option[lang])),
    traducidos: options.flatMap((option) => (typeof option === "string" ? [] : option[lang])),
    respuestaCorrecta: answer,
    explicacion: why.es,
    explicacionAr: why[lang],
  });

/** Those who read Arabic read the Spanish instruction, with its translation where there is one. */
type Instruction = Omit<FullyTranslated, "ar"> & { ar?: string };

export const matching =
  ({ es, ar, ...others }: Instruction, pairs: Pairs): Exercise =>
  (lang) => {
    const { pares, traducidos = [] } = pairs(lang);
    return lang === "ar"
      ? { tipo: "vocabulario", titulo: ar ? `${es} (${ar})` : es, pares, traducidos }
      : { tipo: "vocabulario", titulo: others[lang], pares, traducidos: [others[lang], ...traducidos] };
  };

/** Rows that another table shows again, named by their Spanish text. */
export const rowsOf = <Row extends { es: string }>(table: Row[], ...spanish: string[]): Row[] =>
  spanish.map((es) => {
    const found = table.find((entry) => entry.es === es);
    if (!found) throw new Error(`No row "${es}"`);
    return found;
  });

// Questions

/** The Spanish question with its translation in parentheses. */
export const translated =
  (question: FullyTranslated): Question =>
  (lang) =>
    `${question.es} (${question[lang]})`;

export const spanishOnly =
  (es: string): Question =>
  () =>
    es;

const LANGUAGE_NAMES = { ar: "árabe", fr: "français", en: "inglés" };

/** A Spanish question that names the support language. */
export const namingLanguage =
  (ask: (language: string) => string): Question =>
  (lang) =>
    ask(LANGUAGE_NAMES[lang]);

/** The same question, but in another form for the learners of one language. */
export const exceptFor =
  (exception: SupportLanguage, theirs: string, question: Question): Question =>
  (lang) =>
    lang === exception ? theirs : question(lang);

/** Options of a question about a translation: these words in the support language. */
export const translationsOf = (table: FullyTranslated[], ...spanish: string[]): SupportTexts[] =>
  rowsOf(table, ...spanish);

// Pairs

export const supportToSpanish =
  (rows: FullyTranslated[]): Pairs =>
  (lang) => ({
    pares: rows.map((row) => ({ izquierda: row[lang], derecha: row.es })),
    traducidos: rows.map((row) => row[lang]),
  });

/** As `supportToSpanish`, but Spanish comes first for those who read Arabic. */
export const spanishFirstInArabic =
  (rows: FullyTranslated[]): Pairs =>
  (lang) =>
    lang === "ar"
      ? { pares: rows.map((row) => ({ izquierda: row.es, derecha: row.ar })) }
      : supportToSpanish(rows)(lang);

export const spanishPairs =
  (...pairs: [string, string][]): Pairs =>
  () => ({ pares: pairs.map(([izquierda, derecha]) => ({ izquierda, derecha })) });
