import type { Ejercicio } from "@/engines/exercises/types";
import type { ObjectName } from "@/ui/pictures/ObjectPicture";

import type { Translated } from "../translated";
import type { SCENES } from "./scenes";

/** How the lines of a block are drawn. README.md beside this file shows each. */
export type LineKind =
  | "text"
  | "vocabulary"
  | "phrases"
  | "glossary"
  | "terms"
  | "tips"
  | "steps"
  | "labels"
  | "bullets"
  | "questions"
  | "dialogue"
  | "speakers"
  | "quotes"
  | "replies"
  | "tiles";

type Marks = {
  /** Explains a word of a glossary, in Spanish. */
  note?: string;
  /** Among `terms` or `labels`: its beginning is orange, as in `tips`. */
  tip?: true;
  /** Its Arabic word stands in the block already, so the Arabic block leaves the line out. */
  repeatsArabic?: true;
};

/** `plain` names the languages in which it looks like a subtitle. */
export type Heading = Translated & { plain?: ("es" | "ar")[] };

export type Line = Translated & Marks;

type SpanishLine = { es: string; ar?: string } & Marks;

/** Some lines of one kind, under a heading or without. */
export type Block =
  | { kind: LineKind; heading?: Heading; lines: Line[]; spanishBlockOnly?: false }
  /** Has no counterpart in the card's Arabic block. */
  | { kind: LineKind; heading?: SpanishLine; lines: SpanishLine[]; spanishBlockOnly: true }
  /** Lines of a poem, which stay Spanish in the Arabic block. */
  | { kind: "verses"; heading?: Translated; lines: SpanishLine[]; spanishBlockOnly?: false };

export type ClassCard = {
  title: string | Translated;
  blocks: Block[];
  /** Shows the exercises inside the card, under its text. */
  withExercises?: boolean;
};

/** What stands above the first card, and how the learner goes back. */
export type ClassHead =
  /** The back button replaces the class with the level's menu; "history" goes back to the screen before. */
  | {
      look: "picture";
      picture: keyof typeof SCENES;
      label: string;
      height?: number;
      back?: "menu" | "history" | "floating";
    }
  /** "Volver", and two more lines under the titles. */
  | { look: "lines"; subtitle: Translated }
  /** A white band with one object. */
  | { look: "band"; object: ObjectName; subtitle: Translated }
  | { look: "titles" };

export type CourseClass = {
  level: "B1" | "B2";
  /** Its row in the level's menu. A class without one records nothing and has no finish button. */
  id?: string;
  title: Translated;
  head: ClassHead;
  /** From top to bottom. "exercises" shows the exercises on the page itself, outside any card. */
  page: (ClassCard | "exercises")[];
  exercises: Ejercicio[];
  /** The class that the finish opens. Without it the finish offers the way back to the menu. */
  next?: string;
  plainFinishButton?: boolean;
  /** Whether a new visit starts without the earlier answers: always so at B2. */
  forgetsAnswers?: boolean;
  greyHeadings?: boolean;
};
