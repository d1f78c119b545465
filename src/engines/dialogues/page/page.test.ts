import { JSDOM } from "jsdom";

import { GRAMMAR_DIALOGS, GUIDED_DIALOGS } from "../dialogs";
import type { DialogSessionContext, GuidedDialog } from "../types";
import { buildDialogHtml } from "./buildDialogHtml";

const dialog = (id: string) => [...GUIDED_DIALOGS, ...GRAMMAR_DIALOGS].find((one) => one.id === id)!;

const NOBODY: DialogSessionContext = { name: null, country: null, dialogIndex: 0, isDemo: false };

const pages: { close: () => void }[] = [];
afterEach(() => pages.splice(0).forEach((page) => page.close()));

type Answers = { [text: string]: string };

/** Opens the page with a recogniser that hears what the test says, and no voice of its own. */
async function open(
  dialogs: GuidedDialog[],
  {
    context = {},
    lang = "ar" as const,
    translations = {},
    deaf = false,
    hanging = false,
  }: {
    context?: Partial<DialogSessionContext>;
    lang?: "ar" | "fr" | "en";
    translations?: Answers;
    deaf?: boolean;
    /** The translation service takes each request and never answers; the page's clock runs a thousand times faster. */
    hanging?: boolean;
  } = {},
) {
  const posted: { type: string; payload: Record<string, unknown> }[] = [];
  const requests: string[] = [];
  type Heard = { isFinal: boolean; 0: { transcript: string } };
  let recogniser: {
    onstart: () => void;
    onend: () => void;
    onresult: (event: { resultIndex: number; results: Heard[] }) => void;
    onerror: (event: { error: string }) => void;
  };

  const { window } = new JSDOM(buildDialogHtml(dialogs, { ...NOBODY, ...context }, lang), {
    runScripts: "dangerously",
    beforeParse(page) {
      Object.assign(page, {
        scrollTo: () => {},
        ReactNativeWebView: { postMessage: (text: string) => posted.push(JSON.parse(text)) },
        fetch: async (address: string) => {
          const text = new URL(address).searchParams.get("q")!;
          requests.push(text);
          if (hanging) return new Promise(() => {});
          if (!(text in translations)) throw new Error("no connection");
          return { json: async () => [[[translations[text]]]] };
        },
      });
      page.Element.prototype.scrollIntoView = () => {};
      const wait = page.setTimeout;
      if (hanging) page.setTimeout = ((run: () => void, ms: number) => wait(run, ms / 1000)) as typeof wait;
      if (!deaf)
        Object.assign(page, {
          webkitSpeechRecognition: class {
            constructor() {
              recogniser = this as never;
            }
            start() {
              recogniser.onstart();
            }
            stop() {
              recogniser.onend();
            }
            abort() {
              if (!page.document.body.classList.contains("listening")) return;
              recogniser.onerror({ error: "aborted" });
              recogniser.onend();
            }
          },
        });
    },
  });
  pages.push(window);
  await new Promise((resolve) => window.addEventListener("load", resolve));
  const element = (id: string) => window.document.getElementById(id)!;
  const hear = (transcript: string, isFinal = true) =>
    recogniser.onresult({ resultIndex: 0, results: [{ isFinal, 0: { transcript } }] });
  return {
    window,
    element,
    posted,
    requests,
    text: (id: string) => (element(id).hidden ? null : element(id).textContent),
    press: (id: string) => element(id).click(),
    hear,
    fail: (error: string) => recogniser.onerror({ error }),
    /** Presses the answer button, says it and waits for the recogniser to stop. */
    say(transcript: string) {
      element("start").click();
      hear(transcript);
      recogniser.onend();
    },
    spoken: () => posted.filter(({ type }) => type === "speak").map(({ payload }) => payload.texts ?? payload.text),
    settled: () => new Promise((resolve) => setTimeout(resolve, 0)),
  };
}

test("a whole unit: questions, a wrong answer, the end and the farewell", async () => {
  const unit = dialog("unidad-3-robot");
  const page = await open([unit]);
  expect([page.text("status"), page.text("botStatus")]).toEqual(['Listo. Pulsa "Empezar diálogo".', "Esperando..."]);
  expect(page.posted).toEqual([{ type: "debug", payload: { phase: "init" } }]);

  page.press("startDialog");
  expect(page.text("botPrompt")).toBe(unit.steps[0].botPrompt);
  expect(page.text("botPromptSupport")).toBe(unit.steps[0].botPromptAr);
  expect(page.text("userPhrasePronAr")).toBe(unit.steps[0].userPromptPronAr);
  expect([page.text("startDialog"), page.text("stepProgress"), page.text("botStatus")]).toEqual([
    null,
    "Frase 1 de 3",
    "Hablando...",
  ]);

  page.say("no lo sé");
  const retry = `Inténtalo de nuevo. Recuerda: ${unit.steps[0].userPrompt}`;
  expect([page.text("resultHint"), page.text("feedbackFace")]).toEqual([retry, "😕"]);

  unit.steps.forEach(({ userPrompt }) => page.say(userPrompt));
  expect(page.text("stepProgress")).toBe("Frase 3 de 3");
  expect(page.text("userPhrase")).toBe('Di "gracias" para despedirte.');
  expect(page.text("finalMessage")).toContain('contestaré "De nada, amigo. Adiós."');
  page.say("muchas gracias");

  const [first, second, third] = unit.steps;
  const end = `Has completado "${unit.title}". Espero que sigamos practicando juntos. Di "gracias" para despedirte.`;
  const silence = [""];
  expect(page.spoken()).toEqual([
    first.botPrompt,
    silence,
    retry,
    silence,
    [first.botPositive, second.botPrompt],
    silence,
    [second.botPositive, third.botPrompt],
    silence,
    [third.botPositive.replace("{{name}}", "amigo"), end],
    silence,
    "De nada. Adiós.",
  ]);
});

test("an old phone's own browser can read the page: it knows no catch without its error", () => {
  expect(buildDialogHtml([], NOBODY, "ar")).not.toMatch(/catch\s*\{/);
});

test("name and country are remembered, told to the app and never become markup", async () => {
  const page = await open([dialog("dialogo-1"), dialog("dialogo-5")]);
  page.press("startDialog");
  page.say("me llamo <b>$& lina</b>");
  page.say("soy de siria");
  const name = "<b>$& lina</b>";
  expect(page.posted.filter(({ type }) => type === "context_update").map(({ payload }) => payload)).toEqual([
    { name },
    { country: "Siria" },
  ]);
  expect(page.spoken().flat()).toContain(`¡Qué bien! ${name}, eres de Siria.`);
  dialog("dialogo-1")
    .steps.slice(2)
    .forEach(({ userPrompt }) => page.say(userPrompt));
  expect(page.text("botPrompt")).toMatch(/^Qué bonito es Siria\. Has completado/);
  expect(page.element("botPrompt").querySelector("b")).toBeNull();

  page.press("nextDialog");
  expect(page.text("status")).toBe("Click: BUTTON #nextDialog");
  expect(page.posted.at(-1)).toEqual({ type: "progress_update", payload: { dialogIndex: 1 } });
  page.press("startDialog");
  expect(page.text("userPhrase")).toBe(`Buenos días, me llamo ${name}.`);

  page.press("resetDialog");
  expect([page.text("dialogProgress"), page.text("status")]).toEqual([
    "Diálogo 1 de 2",
    'Reiniciado. Pulsa "Empezar diálogo".',
  ]);
});

test("a grammar lesson explains itself first and lights up what it teaches", async () => {
  const page = await open([dialog("dialogo-12")]);
  page.press("startDialog");
  expect(page.element("botPrompt").children).toHaveLength(6);
  page.say("sí");
  const [, example] = page.element("botPrompt").children;
  expect(example.textContent).toBe("Ejemplo 1: “Yo estudio español”. Repite.");
  expect(example.querySelector(".highlight")!.textContent).toBe("Yo estudio español");
  expect(page.element("botPromptSupport").querySelector(".example")!.textContent).toMatch(/^المثال 1/);
  expect(page.element("botPromptSupport").querySelector(".highlight")).toBeNull();
});

describe("lines without a translation", () => {
  const [first, second] = dialog("dialogo-131").steps;

  test("are translated once, and a late answer is not shown", async () => {
    const page = await open([dialog("dialogo-131")], {
      translations: { [first.botPrompt]: "أهلًا &amp; سهلًا", [second.botPrompt]: "التالي" },
    });
    page.press("startDialog");
    expect(page.text("botPromptSupport")).toBe("… جارٍ ترجمة النص");
    page.say(first.userPrompt);
    await page.settled();
    expect(page.text("botPromptSupport")).toBe("التالي");
    expect(page.text("userPhraseSupport")).toBe(second.withoutService!.user);

    page.press("resetDialog");
    page.press("startDialog");
    expect(page.text("botPromptSupport")).toBe("أهلًا & سهلًا");
    expect(page.text("userPhraseSupport")).toBe(first.withoutService!.user);
    expect(page.requests).toHaveLength(4);
  });

  test("are the app's own when the service never answers", async () => {
    const page = await open([dialog("dialogo-131")], { hanging: true });
    page.press("startDialog");
    expect(page.text("botPromptSupport")).toBe("… جارٍ ترجمة النص");
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(page.text("botPromptSupport")).toBe(first.withoutService!.bot);
  });

  test("are not shown once the learner has started again", async () => {
    const page = await open([dialog("dialogo-131")], { translations: { [first.botPrompt]: "أهلًا" } });
    page.press("startDialog");
    page.press("resetDialog");
    await page.settled();
    expect([page.text("botPromptSupport"), page.text("userPhraseSupport")]).toEqual([null, null]);
  });
});

test("a trial run ends in the course", async () => {
  const page = await open([dialog("unidad-1-robot")], { context: { isDemo: true } });
  page.press("startDialog");
  ["me llamo ana", "soy de senegal", "mucho gusto, hasta luego"].forEach(page.say);
  expect(page.text("nextDialog")).not.toBeNull();
  page.press("nextDialog");
  expect(page.posted.at(-1)).toEqual({ type: "demo_finished", payload: {} });
  expect(page.text("status")).toBe("Demo terminada. Entra en Curso A1 para más diálogos.");
});

test("without a recogniser the learner reads what she can do", async () => {
  const page = await open([dialog("unidad-2-robot")], { deaf: true, lang: "fr" });
  expect(page.text("warning")).toBe("Este dispositivo no soporta reconocimiento de voz.");
  expect(page.text("voiceHelp")).toMatch(/^Ce navigateur/);
  page.press("startDialog");
  page.press("start");
  expect(page.text("warning")).toBe("Reconocimiento no disponible en este navegador.");
  expect(page.text("voiceHelp")).toMatch(/^Ce navigateur/);
  expect(page.text("userPhrasePronAr")).toBeNull();
});

// Safari says "aborted" when it could make nothing of her words.
test.each(["no-speech", "aborted"])(
  "%s: she is told that she wasn't heard; only a fault sends her to the settings",
  async (silence) => {
    const page = await open([dialog("unidad-2-robot")], { lang: "fr" });
    page.press("startDialog");
    page.press("start");
    page.fail(silence);
    page.press("stop");
    expect([page.text("warning"), page.text("voiceHelp")]).toEqual(["No te he oído bien", "Je n’ai pas bien entendu"]);
    page.press("start");
    expect([page.text("warning"), page.text("voiceHelp")]).toEqual(["", null]);
    page.fail("network");
    expect([page.text("warning"), page.text("voiceHelp")]).toEqual([
      "Error de micrófono: network",
      expect.stringMatching(/^Je ne t’entends pas/),
    ]);
    page.fail("service-not-allowed");
    expect(page.text("voiceHelp")).toMatch(/^Ce navigateur/);
  },
);

test("a phone that ended without having started has told her why itself", async () => {
  const page = await open([dialog("unidad-2-robot")]);
  page.press("stop");
  expect(page.text("warning")).toBe("");
});

test.each([
  ["was cut short", []],
  ["ends with an empty text", [""]],
])("an answer that %s is judged when listening ends, once", async (_, ending) => {
  const { steps } = dialog("unidad-2-robot");
  const page = await open([dialog("unidad-2-robot")]);
  page.press("startDialog");
  page.press("start");
  page.hear(steps[0].userPrompt, false);
  ending.forEach((text) => page.hear(text));
  expect(page.text("stepProgress")).toBe("Frase 1 de 3");
  page.press("stop");
  page.press("stop");
  expect(page.text("stepProgress")).toBe("Frase 2 de 3");
  expect(page.text("resultHint")).toBeNull();
});

test("the same words said again are judged again, also when they were cut short", async () => {
  const page = await open([dialog("unidad-2-robot")]);
  page.press("startDialog");
  for (const times of [1, 2]) {
    page.press("start");
    page.hear("no sé", false);
    page.press("stop");
    expect(page.spoken().filter((text) => String(text).startsWith("Inténtalo"))).toHaveLength(times);
  }
});

test.each([
  [7, "Diálogo 2 de 2"],
  [0, "Diálogo 1 de 2"],
])("opening at %i shows %s", async (dialogIndex, shown) => {
  const page = await open([dialog("dialogo-1"), dialog("dialogo-2")], { context: { dialogIndex } });
  expect(page.text("dialogProgress")).toBe(shown);
});

test("an empty list says that all is done", async () => {
  const page = await open([]);
  expect([page.text("dialogProgress"), page.text("stepProgress")]).toEqual(["Diálogo 0 de 0", "Frase 1 de 0"]);
  page.press("startDialog");
  expect(page.text("finalMessage")).toBe("¡Excelente! Has finalizado toda la secuencia.");
});

test("who wants to answer before the start hears the question first", async () => {
  const { steps } = dialog("unidad-2-robot");
  const page = await open([dialog("unidad-2-robot")]);
  page.press("start");
  expect([page.text("startDialog"), page.text("botPrompt")]).toEqual([null, steps[0].botPrompt]);
  expect(page.spoken()).toEqual([steps[0].botPrompt]);
  page.say(steps[0].userPrompt);
  expect(page.spoken().at(-1)).toContain(steps[1].botPrompt);

  page.press("start");
  page.press("resetDialog");
  page.hear(steps[0].userPrompt);
  expect(page.text("stepProgress")).toBe("Frase 1 de 3");
});

test("the teacher falls silent before the microphone opens, also when he only looks silent", async () => {
  const page = await open([dialog("unidad-2-robot")]);
  page.press("startDialog");
  (page.window as unknown as { __setTeacherSpeaking: (on: boolean) => void }).__setTeacherSpeaking(false);
  page.press("start");
  expect(page.spoken().at(-1)).toEqual([""]);
});

test.each(["resetDialog", "nextDialog"])(
  "who goes on while the teacher speaks has heard enough: %s",
  async (button) => {
    const page = await open([dialog("unidad-2-robot"), dialog("unidad-3-robot")]);
    page.press("startDialog");
    page.press(button);
    expect(page.spoken().at(-1)).toEqual([""]);
  },
);

test.each(["resetDialog", "nextDialog"])("who goes on with the microphone open closes it: %s", async (button) => {
  const page = await open([dialog("unidad-2-robot"), dialog("unidad-3-robot")]);
  page.press("startDialog");
  page.press("start");
  page.hear("sí", false);
  page.press(button);
  page.press("startDialog");
  expect(page.window.document.body.classList.contains("listening")).toBe(false);
  expect([page.text("stepProgress"), page.text("resultHint"), page.text("warning")]).toEqual([
    "Frase 1 de 3",
    null,
    "",
  ]);
});

test("the app switches the teacher's look", async () => {
  const page = await open([dialog("dialogo-1")]);
  const speaking = page.window as unknown as { __setTeacherSpeaking: (on: boolean) => void };
  speaking.__setTeacherSpeaking(true);
  expect(page.text("botStatus")).toBe("Hablando...");
  speaking.__setTeacherSpeaking(false);
  expect(page.text("botStatus")).toBe("Esperando tu respuesta");
});

test("a long explanation gets several breaths: Chrome on a computer never ends one of a quarter of a minute", async () => {
  const page = await open([dialog("dialogo-14")]);
  const breaths: { text: string; onend?: () => void }[] = [];
  Object.assign(page.window, {
    SpeechSynthesisUtterance: class {
      constructor(readonly text: string) {}
    },
    speechSynthesis: { speak: (one: never) => breaths.push(one), cancel() {} },
  });
  page.press("startDialog");
  expect(breaths.map(({ text }) => text).join("")).toBe(dialog("dialogo-14").steps[0].botPrompt);
  expect(Math.max(...breaths.map(({ text }) => text.length))).toBeLessThan(150);
  for (const { onend } of breaths) {
    expect(page.text("botStatus")).toBe("Hablando...");
    onend?.();
  }
  expect(page.text("botStatus")).toBe("Esperando tu respuesta");
});
