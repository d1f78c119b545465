import { GRAMMAR_LESSONS, type GrammarRow, type GrammarStepRow } from "@/content/robot";
import type { FullyTranslated } from "@/content/translated";

import type { GuidedDialog } from "./types";

/** A sentence without its full stop, as it stands between quotation marks. */
const quoted = (sentence: string) => sentence.replace(/\.$/, "");

/** What the robot says around a sentence. French and English keep the sentence in Spanish; Arabic translates it. */
function task(intro: FullyTranslated, { say, quote }: GrammarStepRow, repeat = true): FullyTranslated {
  const model = quote ?? quoted(say.es);
  const close = (again: string) => (repeat ? `. ${again}.` : ".");
  return {
    es: `${intro.es} “${model}”${close("Repite")}`,
    ar: `${intro.ar} "${quoted(say.ar)}"${close("كرّر")}`,
    fr: `${intro.fr} « ${model} »${close("Répète")}`,
    en: `${intro.en} "${model}"${close("Repeat")}`,
  };
}

const example = (number: number): FullyTranslated => ({
  es: `Ejemplo ${number}:`,
  ar: `المثال ${number}:`,
  fr: `Exemple ${number} :`,
  en: `Example ${number}:`,
});

const PRACTICE = { es: "Práctica:", ar: "تدريب:", fr: "Pratique :", en: "Practice:" };
const REPEAT = { es: "Repite:", ar: "كرّر:", fr: "Répète :", en: "Repeat:" };
const ANSWER = { es: "Responde:", ar: "أجب:", fr: "Réponds :", en: "Answer:" };

/** The first lesson greets, and asks for all pronouns at once. */
const FIRST_LESSON = {
  es: "Hola, {{name}}. Empezamos la primera lección. Regla: los pronombres personales dicen quién hace la acción. Son: yo, tú, él, ella, usted, nosotros, vosotros, ellos, ellas, ustedes. Repítelos en orden.",
  ar: "مرحبًا {{name}}. نبدأ الدرس الأول. القاعدة: تقول الضمائر الشخصية من يقوم بالفعل، وهي: yo, tú, él, ella, usted, nosotros, vosotros, ellos, ellas, ustedes. كرّرها بالترتيب.",
  fr: "Bonjour {{name}}. Nous commençons la première leçon. Règle : les pronoms personnels disent qui fait l’action. Ce sont : yo, tú, él, ella, usted, nosotros, vosotros, ellos, ellas, ustedes. Répète-les dans l’ordre.",
  en: "Hello, {{name}}. Let’s start the first lesson. Rule: personal pronouns say who does something. They are: yo, tú, él, ella, usted, nosotros, vosotros, ellos, ellas, ustedes. Repeat them in order.",
};

/** The rule, and its first example on a line of its own. The page finds "Ejemplo" and "المثال" by itself. */
const ruleIntro = (rule: FullyTranslated): FullyTranslated => ({
  es: `Regla: ${rule.es} ${example(1).es}`,
  ar: `القاعدة: ${rule.ar} ${example(1).ar}`,
  fr: `Règle : ${rule.fr}\n${example(1).fr}`,
  en: `Rule: ${rule.en}\n${example(1).en}`,
});

export function grammarPrompt({ rule }: GrammarRow, step: GrammarStepRow, index: number): FullyTranslated {
  if (step.task === "repeat") return task(REPEAT, step, false);
  if (step.task === "answer") return task(ANSWER, step, false);
  if (step.task === "practice") return task(PRACTICE, step);
  if (index > 0) return task(example(index + 1), step);
  return rule ? task(ruleIntro(rule), step) : FIRST_LESSON;
}

/** The grammar course, "dialogo-11" to "-50", without the overview that opens each lesson. */
export const GRAMMAR_DIALOGS_RAW: GuidedDialog[] = GRAMMAR_LESSONS.map((lesson) => ({
  id: lesson.id,
  title: lesson.title.es,
  description: lesson.description.es,
  steps: lesson.steps.map((step, index) => {
    const prompt = grammarPrompt(lesson, step, index);
    return {
      id: step.id,
      botPrompt: prompt.es,
      botPromptAr: prompt.ar,
      userPrompt: step.say.es,
      userPromptAr: step.say.ar,
      expected: step.expected,
      minMatches: step.minMatches,
      ...(step.matchOrder && { matchOrder: true }),
      hint: step.hint,
      botPositive: step.reply,
    };
  }),
}));
