import type { BlockGroup, BlockSection, BlocksPage, Line, Term } from "@/content/work/courses/types";

import { dashed, firstNumbers, moduleTitle, numbered, setApart } from "./lines";

type TextBlock = { lang: "es" | "ar"; heading: string; text: string };

type Language = "es" | "ar";

/** The Spanish side of a term carries the Arabic word too. */
function termLine({ es, ar = "", note }: Term, lang: Language) {
  const term = lang === "es" ? `${es} / ${setApart(ar)}` : ar;
  return note ? `${term} – ${note[lang]}` : term;
}

function groupText(group: BlockGroup, lang: Language) {
  const inLanguage = (lines: Line[]) => lines.map((line) => line[lang] ?? "");
  const heads = inLanguage([...(group.above ?? []), ...(group.head ? [group.head] : [])]);
  const lines =
    "terms" in group
      ? dashed(group.terms.map((term) => termLine(term, lang)))
      : "steps" in group
        ? numbered(inLanguage(group.steps))
        : dashed(inLanguage(group.items));
  return [...heads, ...lines].join("\n");
}

function sectionText(section: BlockSection, firstModule: number, lang: Language) {
  // The goals begin with an empty line.
  if ("goals" in section) return ["", ...numbered(section.goals.map((goal) => goal[lang] ?? ""))].join("\n");
  if ("modules" in section) {
    return section.modules
      .map(({ name, items }, index) =>
        [moduleTitle(firstModule + index, name)[lang], ...dashed(items.map((item) => item[lang]))].join("\n"),
      )
      .join("\n\n");
  }
  return section.groups.map((group) => groupText(group, lang)).join("\n\n");
}

export function textBlocks({ parts }: BlocksPage): TextBlock[] {
  const firstModules = firstNumbers(parts.flat());
  let shown = 0;
  return parts.flatMap((part) => {
    const numbers = firstModules.slice(shown, (shown += part.length));
    return (["es", "ar"] as const).flatMap((lang) =>
      part.flatMap((section, index) => {
        const heading = section.heading[lang];
        return heading ? [{ lang, heading, text: sectionText(section, numbers[index], lang) }] : [];
      }),
    );
  });
}
