import { listen, type HeardEvent, type ListeningOptions } from "./phoneRecogniser";

const MARK = "recogniser:";

/**
 * Stands in for the browser's `SpeechRecognition`, which Android's web view has only by name. The phone's own
 * recogniser answers. Written for the old browsers inside old phones.
 */
export const RECOGNISER_SCRIPT = `(function () {
  var active = null, started = false, results = [];
  function ask(action, recognition) {
    var options = recognition && {
      lang: recognition.lang,
      continuous: recognition.continuous,
      interimResults: recognition.interimResults,
      maxAlternatives: recognition.maxAlternatives
    };
    window.ReactNativeWebView.postMessage("${MARK}" + JSON.stringify({ action: action, options: options }));
  }
  function Recognition() {}
  Recognition.prototype = {
    lang: "", continuous: false, interimResults: false, maxAlternatives: 1,
    start: function () {
      if (active && started) {
        var error = new Error("recognition has already started");
        error.name = "InvalidStateError";
        throw error;
      }
      active = this;
      started = false;
      results = [];
      ask("start", this);
    },
    stop: function () { if (active === this) ask("stop"); },
    abort: function () { if (active === this) ask("abort"); }
  };
  window.SpeechRecognition = window.webkitSpeechRecognition = Recognition;
  window.hearPhone = function (event) {
    var recognition = active;
    if (!recognition) return;
    if (event.type === "start") started = true;
    if (event.type === "end") active = null;
    if (event.type === "result") {
      var last = results.length - 1;
      var place = last < 0 || results[last].isFinal ? last + 1 : last;
      results[place] = event.alternatives;
      results[place].isFinal = event.isFinal;
      event = { type: "result", resultIndex: place, results: results };
    }
    if (recognition["on" + event.type]) recognition["on" + event.type](event);
  };
})();`;

type Request = { action: "start"; options: ListeningOptions } | { action: "stop" | "abort" };

/** Answers the recogniser of one page. `run` runs a script in the page. */
export function answerPage(run: (script: string) => void) {
  const tell = (event: HeardEvent) => run(`window.hearPhone(${JSON.stringify(event)})`);
  let listening: ReturnType<typeof listen> | undefined;
  let turn = 0;
  return {
    /** Whether the page's message was meant for the recogniser. */
    handle(message: string): boolean {
      if (!message.startsWith(MARK)) return false;
      const request: Request = JSON.parse(message.slice(MARK.length));
      if (request.action === "start") {
        // Tapped again before the phone was ready, the page would take the end of the first start for that of the second.
        const mine = ++turn;
        listening = listen(request.options, (event) => {
          if (mine === turn) tell(event);
        });
      } else listening?.[request.action]();
      return true;
    },
    close: () => listening?.abort(),
  };
}
