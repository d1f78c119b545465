import { expect, test } from "@playwright/test";

import { answerAlert, register } from "./learner";

test("a finished unit is still finished after a day without network", async ({ page, context }) => {
  await register(page);
  await page.goto("/A1_Acceso/clases/Unidad2");
  await expect(page.getByRole("heading", { name: "Lección 2: Mi Familia" })).toBeVisible();
  await context.setOffline(true);
  await page.getByRole("button", { name: "Unidad finalizada" }).click();
  await expect(page.getByRole("alertdialog")).toContainText("¡Unidad 2 completada!");
  await answerAlert(page, "Quedarme aquí");
  await context.setOffline(false);

  await page.goto("/A1_Acceso");
  await expect(page.getByRole("button", { name: /Unidad 2 ✓/ })).toBeVisible();
  await expect(page.getByRole("button", { name: "Unidad 3" })).toBeVisible();
});
