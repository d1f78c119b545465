import type { Answer, Matches } from "../judge";
import type { Layout } from "../prepare";
import type { Ejercicio } from "../types";

export type CardProps = {
  ejercicio: Ejercicio;
  layout: Layout;
  answer?: Answer;
  feedback: string;
  matches: Matches;
  draftKey: string | null;
  handleInput: (answer: Answer) => void;
  /** Whether the exercise would be right with this answer, by default the stored one. */
  isRight: (answer?: Answer) => boolean;
  setFeedback: (text: string) => void;
  changeFeedback: (change: (current: string) => string) => void;
  changeMatches: (matches: Matches) => void;
};
