import { expect, test, type Page } from "@playwright/test";

const focused = (page: Page) => page.evaluate(() => (document.activeElement as HTMLElement).innerText);

test("the keyboard stays on the screen in front, and opens links", async ({ page }) => {
  await page.goto("/SchoolScreen");
  await page.getByRole("button", { name: "Nivel A1" }).click();
  await expect(page.getByRole("heading", { name: "A1: Acceso" })).toBeVisible();
  await page.keyboard.press("Tab");
  expect(await focused(page)).toContain("Regresar");
  // The next stops are the course's own, not those of the school that was left behind.
  for (let stop = 0; stop < 10; stop++) {
    await page.keyboard.press("Tab");
    expect(await focused(page)).not.toContain("Nivel");
  }

  await page.goto("/LoginScreen");
  await page.getByRole("link").last().focus();
  await page.keyboard.press("Enter");
  await expect(page).toHaveURL(/RegisterScreen/);
});

test("a verdict is in sight on a small phone, under the folded guide", async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto("/A1_Acceso/clases/Unidad1");
  const exercise = page.getByRole("heading", { name: "Ejercicio 1:" }).locator("..");
  await exercise.getByRole("button").last().tap();
  await expect(exercise.getByRole("status")).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole("button", { name: "Abrir la guía" })).toBeVisible();
});

test("an exam leads the keyboard from question to question, and says what was right", async ({ page }) => {
  const level = { unlocked: true, oralPassed: true };
  await page.addInitScript(
    (record) => localStorage.setItem("userProgress_v2_guest", record),
    JSON.stringify({ A2: level }),
  );
  await page.goto("/A2_Plataforma/clases/ExamenFinal");
  await page.getByRole("button", { name: "Comenzar Examen" }).press("Enter");

  const question = page.getByRole("heading").last();
  for (const position of ["Pregunta 1 de 30", "Pregunta 2 de 30"]) {
    await expect(page.getByText(position)).toBeVisible();
    await expect(question).toBeFocused();
    await page.keyboard.press("Tab");
    await page.keyboard.press("Enter");
    await expect(page.getByRole("button", { pressed: true })).toBeFocused();
    await expect(page.getByRole("status").filter({ hasText: /^(Correcto|Incorrecto)$/ })).toHaveCount(1);
    await page.getByRole("button", { name: "Siguiente" }).press("Enter");
  }
});
