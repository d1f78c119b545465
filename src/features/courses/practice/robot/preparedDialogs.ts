import { GRAMMAR_DIALOGS, GUIDED_DIALOGS } from "@/engines/dialogues/dialogs";
import { enrichGrammarGuideSteps } from "@/engines/dialogues/grammarGuide";
import { enrichDialogsWithLocale, localizeDialogsForWeb } from "@/engines/dialogues/supportTexts";
import type { GuidedDialog } from "@/engines/dialogues/types";
import type { SupportLanguage } from "@/ui/supportLanguage";

export type PracticeMode = "conversacion" | "gramatica";

export type Practice = {
  mode: PracticeMode;
  /** One dialogue to try the robot. */
  demo: boolean;
  dialogId?: string;
  /** Offers the dialogue alone. */
  unitOnly: boolean;
};

type Params = Record<"mode" | "dialogId" | "demo" | "unitOnly", string | string[] | undefined>;

export const resolveSingleParam = (value?: string | string[]) => (Array.isArray(value) ? value[0] : value);

export const resolvePracticeMode = (mode?: string): PracticeMode => (mode === "gramatica" ? mode : "conversacion");

const isOn = (value?: string) => value === "1" || value === "true";

/** What the screen's address asks for. */
export function readPractice(params: Partial<Params>) {
  const mode = resolveSingleParam(params.mode);
  const demo = isOn(resolveSingleParam(params.demo));
  return {
    mode: demo ? "conversacion" : resolvePracticeMode(mode),
    demo,
    dialogId: resolveSingleParam(params.dialogId),
    unitOnly: isOn(resolveSingleParam(params.unitOnly)),
    choosesMode: !demo && mode !== "gramatica" && mode !== "conversacion",
  } as const;
}

export function prepareDialogs({ mode, demo, dialogId, unitOnly }: Practice, lang: SupportLanguage): GuidedDialog[] {
  const all = localizeDialogsForWeb(
    mode === "gramatica"
      ? enrichGrammarGuideSteps(enrichDialogsWithLocale(GRAMMAR_DIALOGS))
      : enrichDialogsWithLocale(GUIDED_DIALOGS),
    lang,
  );
  if (demo) return all.slice(0, 1);
  const alone = unitOnly && dialogId ? all.filter(({ id }) => id === dialogId) : [];
  return alone.length ? alone : all;
}

export const firstIndex = (dialogs: GuidedDialog[], { demo, dialogId }: Practice) =>
  demo
    ? 0
    : Math.max(
        0,
        dialogs.findIndex(({ id }) => id === dialogId),
      );
