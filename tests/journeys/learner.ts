import { randomUUID } from "node:crypto";

import { expect, type Browser, type Page } from "@playwright/test";

type Learner = { name: string; email: string; password: string };

export const newLearner = (name = "Amina Haddad"): Learner => ({
  name,
  email: `${randomUUID()}@example.org`,
  password: "una clave larga",
});

/** Opens an account as a newcomer does, and ends on the home menu. */
export async function register(page: Page, learner = newLearner()) {
  await page.goto("/RegisterScreen");
  const fields = page.getByRole("textbox");
  await fields.nth(0).fill(learner.name);
  await fields.nth(1).fill(learner.email);
  await fields.nth(2).fill(learner.password);
  await fields.nth(3).fill(learner.password);
  await page.getByRole("button", { name: "Register" }).click();
  await page.getByRole("alertdialog").getByRole("button").click();
  await expect(page.getByText(learner.name || "Estudiante")).toBeVisible();
  return learner;
}

/** One more learner, in a browser of her own. */
export async function arrive(browser: Browser, baseURL: string | undefined, firstName: string) {
  const page = await (await browser.newContext({ baseURL })).newPage();
  return { page, ...(await register(page, newLearner(`${firstName} ${randomUUID().slice(0, 8)}`))) };
}

export async function signIn(page: Page, { email, password }: Learner) {
  await page.goto("/LoginScreen");
  const fields = page.getByRole("textbox");
  await fields.nth(0).fill(email);
  await fields.nth(1).fill(password);
  await page.getByRole("button", { name: "Se connecter" }).click();
}

/** Speech recognition that hears a reader say the text of the page, or the phrase that the robot asks for, word for word. */
export async function readsAloud(page: Page) {
  await page.context().grantPermissions(["microphone"]);
  await page.addInitScript(() => {
    class Recognition {
      onstart?: () => void;
      onresult?: (event: object) => void;
      onend?: () => void;
      start() {
        const heard = [
          {
            transcript: (document.getElementById("target") ?? document.getElementById("userPhrase"))?.textContent ?? "",
          },
        ];
        this.onstart?.();
        this.onresult?.({ resultIndex: 0, results: [heard] });
        this.onend?.();
      }
      stop() {}
    }
    Object.assign(window, { SpeechRecognition: Recognition, webkitSpeechRecognition: Recognition });
  });
}

export const answerAlert = (page: Page, button: string) =>
  page.getByRole("alertdialog").getByRole("button", { name: button }).click();
