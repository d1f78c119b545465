import type { Href } from "expo-router";

import type { SchoolCopy, SchoolVariant } from "@/content/schoolCopy";
import type { AlertButton } from "@/device/alerts";
import type { Question, QuestionKey } from "@/engines/exams/questions";
import type { Selection } from "@/engines/exams/selection";
import type { LevelCode } from "@/progress/record";
import type { SupportLanguage } from "@/ui/supportLanguage";

import type { ExamMemory } from "./memory";
import type { OralGateSettings } from "./oral/OralGate";

export type Outcome = { score: number; total: number; passed: boolean };
type Message = { title: string; message: string };

/** What the texts of an exam may tell of. */
export type ExamStatus = {
  total: number;
  passMark: number;
  oralPassed: boolean;
  writtenPassed: boolean;
  diplomaReady: boolean;
};

/** All exams run on the same engine, by the rule of A1; a field that may be absent is what an exam does otherwise. */
export type Exam = {
  level: LevelCode;
  hub: Href;
  passMark: (total: number) => number;

  /** A pass counts in nobody's progress. */
  unrecorded?: true;
  memory: ExamMemory;
  /** The questions when the device's store fails: at the opening, or in place of `previous` ones. */
  withoutMemory: (previous: Selection | null, lang: SupportLanguage) => Selection;

  /** Milliseconds between an answer and the next question; null where the learner moves on. */
  pause: (question: Question) => number | null;
  /** Leaving the app in the middle: the attempt is lost, or starts again with new or with the same questions. */
  leavingApp: "cancel" | "renew" | "replay";

  /** The spoken part that opens the written one. */
  oral?: OralGateSettings & { button: string; pending?: Message };

  intro: {
    title: string;
    heading?: string;
    lines: (status: ExamStatus) => string[];
    withoutWarning?: true;
    start?: (oralPassed: boolean) => string;
  };

  test: {
    colors: [string, string];
    /** Of the options only the chosen one is coloured, not the right one beside it. */
    hidesRightOption?: true;
    showsTopic?: true;
    /** A turning clock in place of the bar that fills. */
    turningClock?: true;
    position?: (place: number, total: number) => string;
    hits?: (hits: number, total: number) => string;
    back?: "renew" | "hub";
  };

  result: {
    colors: { passed: [string, string]; failed: [string, string] };
    title: (outcome: Outcome) => string;
    lines: (outcome: Outcome) => string[];
    /** What the card "Resultados" says. */
    card?: (outcome: Outcome) => string[];
    /** The sign of a fail is a cross, unless the result only counts the right answers. */
    countsOnly?: true;
    diploma?: (variant: SchoolVariant) => string;
    buttons: (outcome: Outcome, actions: ResultActions) => ResultButton[];
  };

  /** Where one is absent, the result screen says it all. */
  alerts?: {
    passed?: (outcome: Outcome, copy: SchoolCopy) => Message;
    failed?: (outcome: Outcome, passMark: number) => Message & { backToHub: AlertButton };
  };
};

export type ResultActions = {
  /** A new attempt, from the introduction. */
  renew: () => void;
  replay: () => void;
  /** A new attempt with nothing remembered: the oral part is to be passed again, too. */
  resetAll: () => void;
  open: (to: Href) => () => void;
  copy: SchoolCopy;
  keys: QuestionKey[];
};

type ResultButton = { text: string; onPress: () => void; danger?: boolean };
