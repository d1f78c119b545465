/**
 * Asks a service for translations, once for each text, whatever comes of it. It runs inside the dialogue page, from
 * its source text, under the same rules as `conversation`.
 */
export function translations(service: string, language: string) {
  "show source";

  const known: { [text: string]: string } = Object.create(null);
  const waiting: { [text: string]: ((translation: string) => void)[] } = Object.create(null);

  function answer(text: string, translation: string) {
    const askers = waiting[text] || [];
    known[text] = translation;
    delete waiting[text];
    askers.forEach(function (done) {
      try {
        done(translation);
      } catch (error) {
        console.error("translation error", error);
      }
    });
  }

  /** Hands over the translation, empty when there is none. */
  return function translate(source: string, done: (translation: string) => void) {
    const text = source.trim();
    if (!text) return done("");
    if (text in known) return done(known[text]);
    if (waiting[text]) {
      waiting[text].push(done);
      return;
    }
    waiting[text] = [done];
    // On a poor connection a request can hang for minutes. What still arrives serves the next time.
    const patience = setTimeout(function () {
      answer(text, "");
    }, 4000);
    fetch(service + "/translate_a/single?client=gtx&sl=es&tl=" + language + "&dt=t&q=" + encodeURIComponent(text))
      .then(function (response) {
        return response.json();
      })
      .then(function (reply) {
        return reply[0]
          .map(function (segment: string[]) {
            return segment[0] || "";
          })
          .join("")
          .replace(/&quot;/g, '"')
          .replace(/&#39;/g, "'")
          .replace(/&amp;/g, "&");
      })
      .catch(function () {
        return "";
      })
      .then(function (translation: string) {
        clearTimeout(patience);
        answer(text, translation);
      });
  };
}
