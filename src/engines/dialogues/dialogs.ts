import { UNIT_ROBOT_DIALOGS_RAW } from "@/content/a1/robotDialogs";
import { CONVERSATIONS, GRAMMAR_LESSONS } from "@/content/robot";

import { CONVERSATION_DIALOGS_RAW } from "./conversations";
import { GRAMMAR_DIALOGS_RAW } from "./grammar";
import { buildGrammarGuideStep } from "./grammarGuide";
import { toArabicPronunciation } from "./language";
import type { GuidedDialog } from "./types";

/** Pronunciations written by ear, by the step's full name: "dialogo-1/presentacion". */
export const USER_PROMPT_PRON_AR: Record<string, string> = Object.fromEntries(
  [...CONVERSATIONS, ...GRAMMAR_LESSONS].flatMap(({ id, steps }) =>
    steps.flatMap((step) => (step.sounds ? [[`${id}/${step.id}`, step.sounds]] : [])),
  ),
);

export const withPromptPronunciations = (dialogs: GuidedDialog[]): GuidedDialog[] =>
  dialogs.map((dialog) => ({
    ...dialog,
    steps: dialog.steps.map((step) => ({
      ...step,
      userPromptPronAr:
        USER_PROMPT_PRON_AR[`${dialog.id}/${step.id}`] ||
        step.userPromptPronAr ||
        toArabicPronunciation(step.userPrompt),
    })),
  }));

export const withGrammarGuideSteps = (lessons: GuidedDialog[]): GuidedDialog[] =>
  lessons.map((lesson) => {
    const guide = buildGrammarGuideStep(lesson);
    return !guide || lesson.steps.some(({ id }) => id === guide.id)
      ? lesson
      : { ...lesson, steps: [guide, ...lesson.steps] };
  });

/** Every conversation, the A1 units' own first. Learners know a dialogue by its place in this list. */
export const GUIDED_DIALOGS: readonly GuidedDialog[] = [
  ...withPromptPronunciations(UNIT_ROBOT_DIALOGS_RAW),
  ...withPromptPronunciations(CONVERSATION_DIALOGS_RAW),
];

export const GRAMMAR_DIALOGS: readonly GuidedDialog[] = withPromptPronunciations(
  withGrammarGuideSteps(GRAMMAR_DIALOGS_RAW),
);
