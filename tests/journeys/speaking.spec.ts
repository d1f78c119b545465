import { expect, test } from "@playwright/test";

import { readsAloud } from "./learner";

test("a sentence read aloud is scored, and other frames can't speak for the learner", async ({ page }) => {
  await readsAloud(page);
  await page.goto("/A1_Acceso/clases/ExpresionOral");
  await expect(page.getByText("Coincidencia: 0%")).toHaveCount(7);
  await page.getByRole("button", { name: "Hablar" }).nth(2).click();

  const stranger = `<script>parent.postMessage('{"type":"result","payload":"intruso"}', "*"); document.write("sent")</script>`;
  await page.evaluate((html) => {
    const frame = document.createElement("iframe");
    frame.id = "stranger";
    frame.srcdoc = html;
    document.body.append(frame);
  }, stranger);
  await expect(page.frameLocator("#stranger").locator("body")).toContainText("sent");
  await expect(page.getByText("Sigue intentando")).toBeHidden();

  await page.frameLocator("iframe[title='Reconocimiento de voz']").getByRole("button", { name: "Hablar" }).click();
  await expect(page.getByText("¡Enhorabuena!")).toBeVisible();
  await page.getByRole("button", { name: "Comprobar" }).click();
  await expect(page.getByText("Coincidencia: 100%")).toHaveCount(1);
  await expect(page.getByText("intruso")).toHaveCount(0);
});

test("while a learner says a letter the phone doesn't say it for her", async ({ page }) => {
  await page.context().grantPermissions(["microphone"]);
  await page.addInitScript(() => {
    class Recognition {
      onstart?: () => void;
      onend?: () => void;
      start() {
        this.onstart?.();
      }
      stop() {
        this.onend?.();
      }
    }
    Object.assign(window, { SpeechRecognition: Recognition, webkitSpeechRecognition: Recognition });
  });
  await page.goto("/AlfabetizacionScreen");
  await page.getByRole("button", { name: "Practicar la letra A" }).click();
  const listen = page.getByRole("button", { name: "Escuchar", exact: true });
  const recogniser = page.frameLocator("iframe[title='Práctica de pronunciación']");
  await recogniser.getByRole("button", { name: "Hablar" }).click();
  await expect(listen).toBeDisabled();
  await recogniser.getByRole("button", { name: "Detener" }).click();
  await expect(listen).toBeEnabled();
  // She goes to the word and back before the end.
  await recogniser.getByRole("button", { name: "Hablar" }).click();
  await expect(listen).toBeDisabled();
  await page.getByRole("button", { name: "Palabra", exact: true }).click();
  await page.getByRole("button", { name: "Letra", exact: true }).click();
  await expect(listen).toBeEnabled();
});
