import { A1 } from "@/content/lessons/course";
import { robotDialogOf } from "@/content/lessons/unit";
import { CONVERSATIONS, GRAMMAR_LESSONS } from "@/content/robot";

import { CONVERSATION_DIALOGS_RAW } from "./conversations";
import { GRAMMAR_DIALOGS, GUIDED_DIALOGS, USER_PROMPT_PRON_AR, withGrammarGuideSteps } from "./dialogs";
import { GRAMMAR_DIALOGS_RAW } from "./grammar";
import { enrichGrammarGuideSteps } from "./grammarGuide";
import { fillPlaceholders, hasKeywords, normalize } from "./language";
import {
  enrichDialogsWithLocale,
  getDialogTitleForLang,
  getGrammarDialogTitleForLang,
  localizeDialogsForWeb,
} from "./supportTexts";
import type { DialogStep, GuidedDialog } from "./types";

const stepsOf = (dialogs: readonly GuidedDialog[]) =>
  dialogs.flatMap((dialog) => dialog.steps.map((step) => ({ key: `${dialog.id}/${step.id}`, step })));

const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => `dialogo-${from + i}`);

test("the lists hold every dialogue in its place", () => {
  expect(GUIDED_DIALOGS.map(({ id }) => id)).toEqual([
    ...A1.units.map(robotDialogOf),
    ...numbers(1, 10),
    ...numbers(101, 138),
  ]);
  expect(GRAMMAR_DIALOGS.map(({ id }) => id)).toEqual(numbers(11, 50));
  const conversations = GUIDED_DIALOGS.slice(A1.units.length);
  expect([stepsOf(conversations).length, stepsOf(GRAMMAR_DIALOGS).length]).toEqual([265, 144]);
  expect(Object.keys(USER_PROMPT_PRON_AR)).toHaveLength(148);
});

const stepNamed = (name: string) => stepsOf(GUIDED_DIALOGS).find(({ key }) => key === name)!.step;

test("every model answer passes its own step", () => {
  const steps = [...stepsOf(GUIDED_DIALOGS), ...stepsOf(GRAMMAR_DIALOGS)];
  expect(steps.filter(({ step }) => !hasKeywords(fillPlaceholders(step.userPrompt, "Lina"), step))).toEqual([]);
});

test.each([
  ["dialogo-1/motivo", "Porque vivo aquí"],
  ["dialogo-1/trabajo", "Ahora no tengo trabajo"],
  ["dialogo-2/agradecimiento-trabajo", "Gracias por la ayuda"],
  ["dialogo-3/alergias", "Soy alérgico al polen"],
  ["dialogo-3/trabajo-medico", "No, no lo necesito"],
  ["dialogo-4/tarjeta", "No, gracias"],
  ["dialogo-6/horarios", "Por la mañana"],
  ["dialogo-8/embarque", "A la doce"],
  ["dialogo-103/alquiler-duracion", "Quiero quedarme seis meses"],
  ["dialogo-103/alquiler-fianza", "Sí, lo sé"],
  ["dialogo-104/restaurante-despedida", "La comida está rica"],
  ["dialogo-104/restaurante-bebida", "Para beber, un zumo"],
  ["dialogo-106/entrevista-caracter", "Soy trabajador y puntual"],
  ["dialogo-107/correos-tipo", "Prefiero el urgente"],
  ["dialogo-108/farmacia-alergia", "Soy alérgica a la aspirina"],
  ["dialogo-108/farmacia-dosis", "Cada ocho horas"],
  ["dialogo-109/ayuntamiento-tramite", "Necesito un certificado"],
  ["dialogo-109/ayuntamiento-cita", "Sí, a las nueve"],
  ["dialogo-109/ayuntamiento-documento", "Sí, traigo mi tarjeta de residencia"],
  ["dialogo-110/emergencia-lugar", "Estoy en la calle Toledo"],
  ["dialogo-110/emergencia-herido", "Sí, mi marido está herido"],
  ["dialogo-112/taller-entrega", "Lo necesito mañana"],
  ["dialogo-113/telefono-datos", "Me llamo Lina"],
  ["dialogo-114/empleo-estudios", "No, no he estudiado"],
  ["dialogo-116/guarderia-edad", "Tiene seis meses"],
  ["dialogo-116/guarderia-edad", "Tiene un año"],
  ["dialogo-116/guarderia-comida", "No come pescado"],
  ["dialogo-118/comisaria-cierre", "Voy a la embajada"],
  ["dialogo-118/comisaria-hora", "Los perdí ayer"],
  ["dialogo-122/dentista-inicio", "Desde ayer"],
  ["dialogo-122/dentista-alergia", "No, no tengo"],
  ["dialogo-125/alimentos-familia", "Vivo sola"],
  ["dialogo-125/alimentos-informe", "No tengo papeles"],
  ["dialogo-127/devolucion-tique", "Sí, tengo el ticket aquí"],
  ["dialogo-128/hotel-fechas", "Para el lunes y el martes"],
  ["dialogo-128/hotel-cierre", "Llego el lunes"],
  ["dialogo-128/hotel-tipo", "Una habitación individual, por favor"],
  ["dialogo-131/padron-documentos", "No traigo papeles"],
  ["dialogo-131/padron-tramite", "Vengo a empadronarme"],
  ["dialogo-131/padron-vivienda", "No, vivo con un amigo"],
  ["dialogo-131/padron-familia", "Vivo sola"],
  ["dialogo-131/padron-familia", "Mi marido y mis hijos"],
  ["dialogo-132/tarjeta-fecha", "Ya está caducada"],
  ["dialogo-134/turno-sustituto", "Ana puede trabajar ese día"],
  ["dialogo-135/recogida-motivo", "Lo llevo al médico"],
  ["dialogo-138/llamada-experiencia", "He trabajado en un bar"],
  ["unidad-3-robot/ubicacion", "El sofá está en mi habitación"],
  ["unidad-3-robot/ubicacion", "En el salón"],
])("%s: who says what is true for her passes: %s", (key, answer) => {
  expect(hasKeywords(answer, stepNamed(key))).toBe(true);
});

test.each([
  ["dialogo-3/indicaciones", "Tomo una pastilla antes de comer"],
  ["dialogo-5/logro", "Tengo un hermano"],
  ["dialogo-5/motivacion", "Quiero un café"],
  ["dialogo-103/alquiler-fianza", "Necesito un médico"],
  ["dialogo-107/correos-tipo", "Gracias"],
  ["dialogo-108/farmacia-dosis", "Tomo el jarabe cada 6 horas"],
  ["dialogo-7/saludo-mercado", "Quiero patatas"],
  ["dialogo-118/comisaria-copia", "Quiero una entrada"],
  ["dialogo-131/padron-tramite", "Me duele la cabeza"],
  ["unidad-3-robot/ubicacion", "¿Dónde está el sofá?"],
  ["unidad-3-robot/ubicacion", "Busco la estación de tren"],
])("%s: a wrong answer is refused: %s", (key, answer) => {
  expect(hasKeywords(answer, stepNamed(key))).toBe(false);
});

test("keywords are words of the model answer, or the other form of one", () => {
  const strangers = [...stepsOf(CONVERSATION_DIALOGS_RAW), ...stepsOf(GRAMMAR_DIALOGS_RAW)].flatMap(({ key, step }) =>
    step.expected
      .filter((keyword) => !normalize(step.userPrompt).includes(normalize(keyword)))
      .map((keyword) => `${key}: ${keyword}`),
  );
  expect(strangers).toEqual([
    "dialogo-6/presentacion-escuela: padre",
    "dialogo-7/cantidad: kg",
    "dialogo-8/embarque: doce",
    "dialogo-108/farmacia-dosis: ocho",
    "dialogo-14/estar-regla: cansada",
  ]);
});

test("placeholders stand only where a learner has been asked before", () => {
  const places = (dialogs: GuidedDialog[], field: keyof DialogStep, placeholder: string) =>
    stepsOf(dialogs)
      .filter(({ step }) => String(step[field]).includes(placeholder))
      .map(({ key }) => key);
  expect(places(CONVERSATION_DIALOGS_RAW, "botPositive", "{{name}}")).toEqual([
    "dialogo-1/presentacion",
    "dialogo-1/continuar",
    "dialogo-5/intro-entrevista",
    "dialogo-5/logro",
    "dialogo-8/despedida-vuelo",
    "dialogo-10/cierre-comunidad",
  ]);
  expect(places(CONVERSATION_DIALOGS_RAW, "botPositive", "{{country}}")).toEqual(["dialogo-1/origen"]);
  expect(places(CONVERSATION_DIALOGS_RAW, "userPrompt", "{{")).toEqual([
    "dialogo-5/intro-entrevista",
    "dialogo-10/introduccion-comunidad",
    "dialogo-113/telefono-datos",
  ]);
  expect(places(GRAMMAR_DIALOGS_RAW, "userPrompt", "{{")).toEqual(["dialogo-12/frases-nombre"]);
  for (const field of ["botPrompt", "hint", "expected"] as const)
    expect(places(CONVERSATION_DIALOGS_RAW, field, "{{")).toEqual([]);
});

test("what she is to fill in is told her in Arabic, not spelled out as if she should say it", () => {
  const blanks = (text = "") => text.match(/[[(].*?[\])]/g);
  const open = stepsOf([...GUIDED_DIALOGS, ...GRAMMAR_DIALOGS]).filter(({ step }) => blanks(step.userPrompt));
  expect(open.length).toBeGreaterThan(5);
  expect(open.map(({ key, step }) => [key, blanks(step.userPromptPronAr)])).toEqual(
    open.map(({ key, step }) => [key, blanks(step.userPromptAr)]),
  );
});

test("texts fit the page", () => {
  const tooLong = stepsOf([...CONVERSATION_DIALOGS_RAW, ...GRAMMAR_DIALOGS_RAW]).filter(
    ({ step }) => step.userPrompt.length > 67 || step.hint.length > 50 || step.botPositive.length > 35,
  );
  expect(tooLong).toEqual([]);
  expect(CONVERSATION_DIALOGS_RAW.filter(({ title }) => title.length < 14 || title.length > 34)).toEqual([]);
});

/** Every text of the rows, with the name of its field. */
const textsIn = (data: unknown, field = ""): [string, string][] =>
  typeof data === "string"
    ? [[field, data]]
    : Object.entries((data ?? {}) as object).flatMap(([key, value]) =>
        textsIn(value, isNaN(Number(key)) ? key : field),
      );

test("no language is empty, and each is written in its own letters", () => {
  const texts = textsIn([CONVERSATIONS, GRAMMAR_LESSONS]);
  expect(texts.filter(([, text]) => !text.trim())).toEqual([]);
  const foreign = texts.filter(([field, text]) =>
    field === "ar" || field === "sounds"
      ? !/[\u0600-\u06ff]/.test(text)
      : ["fr", "en"].includes(field) && /[\u0600-\u06ff]/.test(text),
  );
  expect(foreign).toEqual([]);
  const notSpain = /\b(computadora|celular|jugo|manejar|departamento|puntaje|boleto)\b/i;
  expect(texts.filter(([field, text]) => field === "es" && notSpain.test(text))).toEqual([]);
});

describe("the overview of a grammar lesson", () => {
  const [first] = GRAMMAR_DIALOGS;

  test("comes first, once, and quotes the first sentence", () => {
    expect(GRAMMAR_DIALOGS.filter(({ id, steps }) => steps[0].id !== `${id}-guia-organizada`)).toEqual([]);
    const lines = first.steps[0].botPrompt.split("\n");
    expect(lines).toHaveLength(6);
    expect(lines[5]).toBe(`Ejemplo guiado: ${first.steps[1].userPrompt}`);
    expect(first.steps[0].userPromptPronAr).toBe("سي، ينتينديدو. باموس ا براكتيكار.");
    expect(withGrammarGuideSteps([first])[0]).toBe(first);
  });

  test("leaves out an example that is missing, in each language by itself", () => {
    const [lesson] = GRAMMAR_DIALOGS_RAW;
    const [{ steps }] = withGrammarGuideSteps([
      { ...lesson, steps: [{ ...lesson.steps[0], userPromptAr: undefined }] },
    ]);
    expect([steps[0].botPrompt, steps[0].botPromptAr!].map((text) => text.split("\n").length)).toEqual([6, 5]);
    expect(withGrammarGuideSteps([{ ...lesson, id: "constructor" }])[0].steps).toBe(lesson.steps);
  });

  test("speaks French and English too", () => {
    const [, second] = enrichGrammarGuideSteps([...GRAMMAR_DIALOGS]);
    expect(second.steps[0].botPromptFr).toMatch(
      /^Objectif : .+\nRègle clé : [^]+\nExemple guidé : Yo estudio español\.$/,
    );
    expect(second.steps[0].userPromptEn).toBe("Yes, I understand. Let's practice.");
    expect(second.steps[1]).toBe(GRAMMAR_DIALOGS[1].steps[1]);
  });
});

describe("the learner's language", () => {
  const all = [...GUIDED_DIALOGS, ...GRAMMAR_DIALOGS];
  const prepared = enrichGrammarGuideSteps(enrichDialogsWithLocale(all));

  test("Arabic takes the list as it is", () => {
    expect(localizeDialogsForWeb(prepared, "ar")).toBe(prepared);
    const untranslated = stepsOf(prepared).filter(({ step }) => step.botPromptAr === undefined);
    expect(untranslated).toHaveLength(140);
  });

  test.each(["fr", "en"])("%s stands beside every line, never the Spanish again", (language) => {
    const untranslated = stepsOf(localizeDialogsForWeb(prepared, language)).filter(
      ({ step }) => step.botPromptAr === step.botPrompt || step.userPromptAr === step.userPrompt,
    );
    expect(untranslated).toEqual([]);
  });

  test("a text that a step already has is kept, be it empty", () => {
    const [dialog] = enrichDialogsWithLocale([
      { ...CONVERSATION_DIALOGS_RAW[1], steps: [{ ...CONVERSATION_DIALOGS_RAW[1].steps[0], botPromptFr: "" }] },
    ]);
    expect(dialog.steps[0].botPromptFr).toBe("");
    expect(localizeDialogsForWeb([dialog], "fr")[0].steps[0].botPromptAr).toBe("");
    expect(dialog.steps[0].userPromptEn).toBe("Yes, it’s my first day at work.");
  });

  test("titles", () => {
    const title = (id: string, language: string) =>
      getDialogTitleForLang(
        all.find((dialog) => dialog.id === id)!,
        language,
      );
    expect(title("dialogo-5", "fr")).toBe("Entretien d’embauche");
    expect(title("dialogo-20", "en")).toBe("The regular present tense");
    expect(title("dialogo-1", "fr")).toBe("Presentación en clase");
    expect(title("dialogo-5", "ar")).toBe("Entrevista de trabajo");
    expect(getGrammarDialogTitleForLang(CONVERSATION_DIALOGS_RAW[1], "fr")).toBe("Primer día de trabajo");
  });
});
