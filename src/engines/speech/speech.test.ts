import { EXAM_LOOKS } from "./looks";
import { SCORE_SIMILARITY_SOURCE, scoreSimilarity } from "./scoreSimilarity";
import { buildWebSpeechHTML, buildWebTranscriptHTML } from "./speechPage";

const scoreInPage = new Function(`return ${SCORE_SIMILARITY_SOURCE}`)();

test.each([
  ["tengo veinticinco años", "Tengo 25 años.", 100],
  ["no", "No, no y no: ¡no!", 80],
  ["como te llamas tú", "¿Cómo te llamas tú?", 75],
  ["buenos días amigos", "Días, amigo", 50],
  ["uno", "uno dos tres", 33],
  ["a b", "a b c", 67],
  ["a b c d e", "a b c d e f g h", 63],
  ["caf\u0065\u0301", "café", 100],
  ["algo", "25...", 0],
  ["", "", 0],
])("heard %j for %j: %i percent, in the app and in the page", (spoken, model, percent) => {
  expect([scoreSimilarity(spoken, model), scoreInPage(spoken, model)]).toEqual([percent, percent]);
});

/** Runs a page's script with stand-ins for the page, the recogniser and the app. */
function open(html: string, { recogniser = true } = {}) {
  const elements: Record<string, any> = {};
  const posted: unknown[] = [];
  const heard: any = { start: jest.fn(), stop: jest.fn() };
  const page = {
    document: {
      body: {},
      getElementById: (id: string) => (html.includes(`id="${id}"`) ? (elements[id] ??= { style: {} }) : null),
    },
    window: {
      ReactNativeWebView: { postMessage: (text: string) => posted.push(JSON.parse(text)) },
      webkitSpeechRecognition: recogniser
        ? function () {
            return heard;
          }
        : undefined,
    },
  };
  const script = html.slice(html.indexOf("<script>") + 8, html.indexOf("</script>"));
  new Function(...Object.keys(page), script)(...Object.values(page));
  const hear = (...texts: string[]) =>
    heard.onresult({ resultIndex: 0, results: texts.map((transcript) => [{ transcript }]) });
  return { elements, posted, heard, hear };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a scoring page starts by itself, scores every result and shows it in its own colours", () => {
  const { elements, posted, heard, hear } = open(buildWebSpeechHTML("uno dos tres cuatro", EXAM_LOOKS.B2));
  jest.advanceTimersByTime(300);
  expect(heard.start).toHaveBeenCalledTimes(1);
  hear("uno dos", "tres");
  expect(posted).toEqual([{ type: "result", payload: { text: "uno dos tres", percent: 75 } }]);
  expect(elements.percent).toMatchObject({ textContent: "75%", style: { color: "#ef6c00" } });
});

test("a transcript page waits for its button, and tells the app when that throws", () => {
  const { elements, posted, heard, hear } = open(buildWebTranscriptHTML("hola"));
  jest.advanceTimersByTime(5000);
  expect(heard.start).not.toHaveBeenCalled();
  heard.start.mockImplementation(() => {
    throw new Error("already started");
  });
  elements.start.onclick();
  hear("hola ");
  expect(posted).toEqual([
    { type: "error", payload: "Error: already started" },
    { type: "result", payload: "hola" },
  ]);
});

test.each([
  ["no-sr", buildWebSpeechHTML],
  ["Web Speech API no disponible", buildWebTranscriptHTML],
])("without a recogniser a page posts only %j", (payload, build) => {
  expect(open(build("hola"), { recogniser: false }).posted).toEqual([{ type: "error", payload }]);
});

test("a target can't break out of its place in the page", () => {
  const target = 'a</script><img src=x onerror=alert(1)> &lt; "b" \u2028';
  const html = buildWebSpeechHTML(target);
  expect(html).not.toContain("<img");
  expect(html).toContain('a&lt;/script>&lt;img src=x onerror=alert(1)> &amp;lt; "b"');
  const { posted, hear } = open(html);
  hear(target);
  expect(posted).toEqual([{ type: "result", payload: { text: target.trim(), percent: 100 } }]);
});
