import { request } from "@/engines/request";
import { GRAMMAR_CHECKER_URL } from "@/settings";

export type Suggestion = { message?: string; replacements?: { value?: string }[] };

/** Asks the grammar checker about a Spanish text. Fails when it can't be reached, stays silent or refuses the text. */
export async function checkGrammar(text: string): Promise<Suggestion[]> {
  const reply = await request(`${GRAMMAR_CHECKER_URL}/v2/check`, {
    method: "POST",
    headers: { "Content-Type": "application/x-www-form-urlencoded" },
    body: `text=${encodeURIComponent(text)}&language=es`,
  });
  if (!reply.ok) throw new Error(`grammar checker: status ${reply.status}`);
  const matches = JSON.parse(reply.text)?.matches;
  return Array.isArray(matches) ? matches : [];
}

const SHOWN = 10;

export function suggestionLines(suggestions: Suggestion[]): string[] {
  const lines = suggestions.slice(0, SHOWN).map(({ message, replacements }) => {
    const value = replacements?.[0]?.value;
    return `• ${message || "Sugerencia"}${value ? ` (→ ${value})` : ""}`;
  });
  const more = suggestions.length - SHOWN;
  return more > 0 ? [...lines, `Y ${more} sugerencia(s) más...`] : lines;
}
