import { chromium } from "@playwright/test";

import { CLOSED, OFFICIAL_DOCUMENT, SUMMARY } from "../src/content/help/regularisation";

/** Run it after a change of the summary's texts; CHROMIUM names the browser where Playwright has none of its own. */
const paragraphs = (lines: readonly string[]) =>
  lines.map((line) => `<p>${line.replace(/EX-\d+/, "<nobr>$&</nobr>")}</p>`).join("");

const html = `<!doctype html>
<html lang="es">
<meta charset="utf-8">
<title>Regularización extraordinaria de 2026</title>
<style>
  @page { size: A4; margin: 14mm }
  body { font: 10pt/1.4 "Noto Sans", "Noto Sans Arabic", sans-serif; color: #1a1a1a }
  h1 { font-size: 20pt; line-height: 1.25; margin: 0 }
  h2 { font-size: 13pt; color: #2e6b45; margin: 0 0 2mm }
  p { margin: 0 0 2mm }
  section { display: grid; grid-template-columns: 1fr 1fr; gap: 8mm; padding: 4mm 0; border-top: 1px solid #d5dad7 }
  section { break-inside: avoid }
  [lang=ar] { direction: rtl; font-family: "Noto Sans Arabic", "Noto Naskh Arabic", sans-serif; font-size: 1.08em }
  .closed { margin: 4mm 0; padding: 4mm; border-radius: 3mm; background: #fff3cd; font-weight: 700 }
  .source { padding-top: 5mm; border-top: 1px solid #d5dad7; font-size: 9pt; overflow-wrap: anywhere }
</style>
<h1>Regularización extraordinaria de 2026</h1>
<h1 lang="ar">التسوية الاستثنائية لعام 2026</h1>
<div class="closed"><p>${CLOSED.es}</p><p lang="ar">${CLOSED.ar}</p></div>
${SUMMARY.map(
  ({ titleEs, titleAr, paragraphsEs, paragraphsAr }) => `<section>
<div><h2>${titleEs}</h2>${paragraphs(paragraphsEs)}</div>
<div lang="ar"><h2>${titleAr}</h2>${paragraphs(paragraphsAr)}</div>
</section>`,
).join("")}
<div class="source">
<p>Resumen de la escuela Solvaria, diciembre de 2026. No es un texto oficial. Norma: Real Decreto 316/2026, de 14 de abril, https://www.boe.es/buscar/doc.php?id=BOE-A-2026-8284</p>
<p>Preguntas y respuestas del Gobierno: ${OFFICIAL_DOCUMENT}</p>
<p lang="ar">ملخص من مدرسة سولفاريا، ديسمبر 2026. ليس نصًا رسميًا.</p>
</div>
</html>`;

async function print() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || undefined });
  const page = await browser.newPage();
  await page.setContent(html);
  await page.pdf({ path: "assets/pdf/regularizacion-masiva.pdf", preferCSSPageSize: true, printBackground: true });
  await browser.close();
}

void print();
