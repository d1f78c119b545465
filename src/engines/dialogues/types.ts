/** One exchange with the robot teacher: it asks, the learner answers aloud. */
export type DialogStep = {
  id: string;
  botPrompt: string;
  botPromptAr: string;
  botPromptFr?: string;
  botPromptEn?: string;
  userPrompt: string;
  userPromptAr: string;
  userPromptFr?: string;
  userPromptEn?: string;
  /** Keywords that the answer is searched for, in lower case. */
  expected: string[];
  /** How many of the keywords must occur; one when absent. */
  minMatches?: number;
  matchOrder?: boolean;
  hint: string;
  capturesName?: boolean;
  capturesCountry?: boolean;
  skipGreeting?: boolean;
  /** The reply after a passed step; "{{name}}" and "{{country}}" are filled in. */
  botPositive: string;
};

export type GuidedDialog = { id: string; title: string; description: string; steps: DialogStep[] };
