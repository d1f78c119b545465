/** The percent of the model's words that were heard. Digits, punctuation and case don't count; accents do. */
export function scoreSimilarity(spoken: string, model: string): number {
  const words = (text: string) =>
    text
      .toLowerCase()
      .normalize("NFC")
      .replace(/[^a-záéíóúüñ\s]/g, "")
      .split(/\s+/)
      .filter(Boolean);
  const heard = new Set(words(spoken));
  const wanted = words(model);
  const hits = wanted.filter((word) => heard.has(word)).length;
  return wanted.length === 0 ? 0 : Math.min(100, Math.round((hits / wanted.length) * 100));
}

/**
 * The same rule as text, for pages that score by themselves: compiled for the phone, a function no longer
 * knows its own source. The tests hold both to one table.
 */
export const SCORE_SIMILARITY_SOURCE = String.raw`function scoreSimilarity(spoken, model) {
  function words(text) {
    return text
      .toLowerCase()
      .normalize("NFC")
      .replace(/[^a-záéíóúüñ\s]/g, "")
      .split(/\s+/)
      .filter(Boolean);
  }
  var heard = new Set(words(spoken));
  var wanted = words(model);
  var hits = wanted.filter(function (word) { return heard.has(word); }).length;
  return wanted.length === 0 ? 0 : Math.min(100, Math.round((hits / wanted.length) * 100));
}`;
