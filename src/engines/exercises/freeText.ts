import type { Ejercicio } from "./types";

export type Score = { score: number; passed: boolean; detalles: string[] };

const PASS_MARK = 60;

/** Scores a written answer by its form and by the exercise's keywords. */
export function evaluarEscribir(texto: string, { solucion }: Pick<Ejercicio, "solucion">): Score {
  const text = texto.trim();
  const detalles: string[] = [];
  let score = 0;
  const judge = (met: boolean, points: number, praise: string, advice?: string) => {
    if (met) score += points;
    if (met) detalles.push(praise);
    else if (advice) detalles.push(advice);
  };

  judge(text.length >= 30, 30, "Longitud suficiente (≥30)", "Texto muy corto (<30)");
  const keywords = (solucion ?? []).map((word) => word.toLowerCase());
  if (keywords.length > 0) {
    const found = keywords.filter((word) => text.toLowerCase().includes(word)).length;
    judge(true, Math.min(40, found * 10), `Palabras clave: ${found}/${keywords.length}`);
  }
  judge(/[.!?]/.test(text), 6, "Tiene puntuación final (.,!,?)", "Falta puntuación al final");
  judge(/[,;]/.test(text), 4, "Buen uso de coma/;");
  judge(/^[¡¿]?[A-ZÁÉÍÓÚÜÑ]/.test(text), 10, "Empieza con mayúscula", "No empieza con mayúscula");
  return { score, passed: score >= PASS_MARK, detalles };
}

/** Scores the transcript of a spoken answer. Whoever says anything at all passes. */
export function evaluarOral(texto: string): Score {
  const text = texto.trim();
  const detalles = [text.length >= 10 ? "Longitud adecuada (≥10)" : "Texto corto (<10)"];
  let score = text.length >= 10 ? 40 : 0;
  const criteria: [RegExp, number, string][] = [
    [/[aeiouáéíóú]/i, 20, "Contiene vocales y estructura básica"],
    [/[.?!]/, 10, "Tiene puntuación"],
    [/\s/, 10, "Múltiples palabras"],
  ];
  for (const [pattern, points, praise] of criteria) {
    if (!pattern.test(text)) continue;
    score += points;
    detalles.push(praise);
  }
  if (text) score = Math.max(PASS_MARK, score);
  return { score, passed: score >= PASS_MARK, detalles };
}

export function scoreReport(label: "Puntaje" | "Puntaje oral", { score, passed, detalles }: Score): string {
  return [`${label}: ${score}/100 - ${passed ? "Aprobado" : "Mejorar"}`, ...detalles.map((line) => `• ${line}`)].join(
    "\n",
  );
}
