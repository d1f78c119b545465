import { expect, test } from "@playwright/test";

test("a word is found in both languages, and the dictionary keeps answering without a connection", async ({
  page,
  context,
}) => {
  await page.goto("/DiccionarioScreen");
  const field = page.getByPlaceholder("Buscar palabra en español o árabe...");
  await field.fill("farmacia");
  await expect(page.getByText("صيدلية", { exact: true })).toBeVisible();
  await context.setOffline(true);
  await field.fill("مفتاح");
  await expect(page.getByText("llave", { exact: true })).toBeVisible();
  await field.fill("xyz");
  await expect(page.getByText("No se encontraron resultados.")).toBeVisible();
});

test("a dictionary that does not arrive says so, and can be tried again", async ({ page }) => {
  const files = /\.(db|wasm)$/;
  await page.route(files, (route) => route.abort());
  await page.goto("/DiccionarioScreen");
  const alert = page.getByRole("alertdialog", { name: "Error" });
  await expect(alert).toContainText("No se pudo inicializar la base de datos: ");
  await alert.getByRole("button").click();
  await page.unroute(files);
  await page.getByRole("button", { name: /Reintentar/ }).click();
  await expect(page.getByText("أو", { exact: true })).toBeVisible();
});
