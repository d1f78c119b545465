import { expect, test, type Page } from "@playwright/test";

const focused = (page: Page) => page.evaluate(() => (document.activeElement as HTMLElement).innerText);

test("the keyboard stays on the screen in front, and opens links", async ({ page }) => {
  await page.goto("/SchoolScreen");
  await page.getByRole("button", { name: "Nivel A1" }).click();
  await expect(page.getByRole("heading", { name: "A1: Acceso" })).toBeFocused();
  await page.keyboard.press("Shift+Tab");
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

test("each page tells its name as it comes, and back leads to what was tapped", async ({ page }) => {
  await page.goto("/SchoolScreen");
  const level = page.getByRole("button", { name: "Nivel A1" });
  const unit = page.getByRole("button", { name: "Unidad 2" });
  const arrives = async (title: string) => {
    await expect(page).toHaveTitle(title);
    await expect(page.getByRole("heading", { name: title, level: 1 })).toBeFocused();
  };
  await arrives("Escuela Virtual");
  // The second time the screens are there already, and their own arrows are what was tapped last.
  for (let visit = 0; visit < 2; visit++) {
    await level.tap();
    await arrives("A1: Acceso");
    await unit.tap();
    await arrives("Lección 2: Mi Familia");
    await page.getByRole("button", { name: "Volver" }).first().tap();
    await expect(unit).toBeFocused();
    await expect(page).toHaveTitle("A1: Acceso");
    await page.getByRole("button", { name: "Regresar" }).tap();
    await expect(level).toBeFocused();
    await expect(page).toHaveTitle("Escuela Virtual");
  }

  // Sign-in lies above the school's screens, and an alert keeps the focus until it is answered.
  await page.goto("/");
  await page.getByRole("button", { name: "École virtuelle" }).tap();
  const alert = page.getByRole("alertdialog");
  await expect(alert).toBeFocused();
  // A screen reader cannot wander on into the page behind it.
  await expect(page.getByRole("heading")).toHaveCount(0);
  await alert.getByRole("button", { name: "Sign in" }).tap();
  await expect(page.getByRole("heading", { name: "Sign in" })).toBeFocused();
  await page.goBack();
  await expect(page.getByRole("button", { name: "École virtuelle" })).toBeFocused();
});

test("a small phone shows what the guide speaks of, and a verdict under the folded guide", async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto("/A1_Acceso/clases/Unidad1");
  for (const section of [
    "Frases Útiles para Presentarse",
    "Vocabulario Clave",
    "Ejemplo de Diálogo",
    "Expresión oral · Profesor robótico",
    "Gramática Básica",
    "Ejemplos escritos",
    "Ejercicios Interactivos",
  ]) {
    await page.getByRole("button", { name: "Siguiente", exact: true }).tap();
    await expect(page.getByText(section, { exact: true })).toBeInViewport();
  }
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
    await page.getByRole("button", { name: "Siguiente", exact: true }).press("Enter");
  }
});
