import { expect, test } from "@playwright/test";

import { trabajo } from "../../src/content/b1/trabajo";
import { vivienda } from "../../src/content/b1/vivienda";
import { economiaConsumo } from "../../src/content/b2/economiaConsumo";
import { answerAlert } from "./learner";

test("a B1 class whose exercises are all right is recorded and opens the next one by itself", async ({ page }) => {
  await page.goto("/B1_Umbral");
  await page.getByRole("button", { name: "Trabajo" }).click();
  for (const [index, { opciones, respuesta_correcta, pares }] of trabajo.exercises.entries()) {
    const exercise = page.getByRole("heading", { name: `Ejercicio ${index + 1}:` }).locator("..");
    const tap = (name: string) => exercise.getByRole("button", { name, exact: true }).click();
    if (opciones) await tap(respuesta_correcta!);
    for (const { izquierda, derecha } of pares ?? []) {
      await tap(izquierda);
      await tap(derecha);
    }
    if (pares) await tap("Comprobar");
  }
  await expect(page).toHaveURL(/\/B1_Umbral\/clases\/Vivienda$/);
  await page.goto("/B1_Umbral");
  await expect(page.getByRole("button", { name: "Trabajo ✓" })).toBeVisible();
});

test("a B2 class opened by its address leads to the menu, which marks it once finished; answers last one visit", async ({
  page,
}) => {
  await page.goto("/B2_Avanzado/clases/EconomiaConsumo");
  await page.getByRole("button", { name: "Volver", exact: true }).click();
  const row = page.getByRole("button", { name: "Economía y consumo" });
  await row.click();
  await page.getByRole("button", { name: economiaConsumo.exercises[0].respuesta_correcta }).click();
  await page.getByRole("button", { name: "Unidad finalizada" }).click();
  await answerAlert(page, "Seguir estudiando");
  await expect(page.getByText("¡Correcto!")).toBeVisible();

  await page.getByRole("button", { name: "Unidad finalizada" }).click();
  await answerAlert(page, "Ir al menú B2 / الذهاب إلى قائمة B2");
  await expect(row).toContainText("Economía y consumo ✓");
  await row.click();
  await expect(page.getByRole("button", { name: "Unidad finalizada" })).toBeVisible();
  await expect(page.getByText("¡Correcto!")).toHaveCount(0);
});

test("a class keeps its answers under those that come after it, and forgets them at the menu", async ({ page }) => {
  await page.goto("/B1_Umbral");
  const row = page.getByRole("button", { name: "Vivienda" });
  await row.click();
  await page.getByRole("button", { name: vivienda.exercises[0].respuesta_correcta }).click();
  const finish = page.getByRole("button", { name: "Unidad finalizada" });
  await finish.click();
  await expect(page).toHaveURL(/Salud$/);
  await finish.click();
  await expect(page).toHaveURL(/Tecnologia$/);
  await page.goBack();
  await page.goBack();
  await expect(page).toHaveURL(/Vivienda$/);
  await expect(page.getByText("¡Correcto!")).toBeVisible();

  await page.getByRole("button", { name: "Volver al menú B1: Umbral" }).click();
  await row.click();
  await expect(finish).toBeVisible();
  await expect(page.getByText("¡Correcto!")).toHaveCount(0);
});

test("a browser that translates pages leaves the answers and the Spanish to be learned", async ({ page }) => {
  const isKept = (text: string) =>
    page
      .getByText(text)
      .first()
      .evaluate((part) => part.closest("[translate=no]") !== null);
  for (const [path, taught, explained] of [
    ["/A1_Acceso/clases/Unidad2", ["Tengo dos hermanas.", "Mi abuelo"], "Lección 2: Mi Familia"],
    ["/A2_Plataforma/clases/Unidad1", ["el metro", "¿Qué línea va al centro?"], "En esta unidad aprendes"],
    ["/A2_Plataforma/clases/Unidad7", ["el billete", "¿Tiene experiencia?", "permiso de obras"], "En esta unidad"],
    [
      "/B1_Umbral/clases/Salud",
      ["Me duele mucho la garganta.", "Una molestia en la espalda"],
      "La salud es nuestro bien",
    ],
    ["/VerbosScreen", ["Tú trabajas"], "Los verbos irregulares"],
    ["/DiccionarioScreen", ["lo, la"], "Diccionario Español-Árabe"],
  ] as const) {
    await page.goto(path);
    for (const text of taught) expect([text, await isKept(text)]).toEqual([text, true]);
    expect([explained, await isKept(explained)]).toEqual([explained, false]);
  }
});
