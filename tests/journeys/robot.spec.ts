import { expect, test, type Page } from "@playwright/test";

import { answerAlert, readsAloud, register } from "./learner";

/** What the robot says aloud, in every frame; an empty text where he breaks off. */
async function listensToRobot(page: Page) {
  const spoken: string[] = [];
  await page.exposeFunction("robotSaid", (text: string) => spoken.push(text));
  await page.addInitScript(() => {
    const said = (text: string) => (window as unknown as { robotSaid: (text: string) => void }).robotSaid(text);
    const voice = {
      cancel: () => said(""),
      speak(utterance: SpeechSynthesisUtterance) {
        said(utterance.text);
        utterance.onstart?.({} as SpeechSynthesisEvent);
      },
    };
    Object.defineProperty(window, "speechSynthesis", { value: voice });
  });
  return spoken;
}

const robot = (page: Page) => page.frameLocator("iframe[title='Profesor robótico']");

test("a unit's practice: three answers and the farewell", async ({ page }) => {
  await readsAloud(page);
  const spoken = await listensToRobot(page);
  await page.goto("/A1_Acceso/clases/Unidad3");
  await page.getByRole("button", { name: /Practicar «Mi casa»/ }).click();
  await page.getByRole("button", { name: /Empezar diálogo/ }).click();
  await robot(page)
    .getByRole("button", { name: /Empezar diálogo/ })
    .click();
  for (const phrase of ["Frase 1 de 3", "Frase 2 de 3", "Frase 3 de 3"]) {
    await expect(robot(page).getByText(phrase)).toBeVisible();
    await robot(page).getByRole("button", { name: "Responder" }).click();
  }
  await expect(robot(page).getByText("لقد أكملت")).toBeVisible();
  await robot(page).getByRole("button", { name: "Responder" }).click();
  await expect.poll(() => spoken.at(-1)).toBe("De nada. Adiós.");
  await page.getByRole("button", { name: "Cerrar" }).click();
  await expect(page.getByText("Seleccionado: Clase 1 - Unidad 3 · Mi casa")).toBeVisible();
});

test("eight answers in French, and on to the next dialogue", async ({ page }) => {
  await readsAloud(page);
  await register(page);
  await page.getByRole("button", { name: "École virtuelle" }).click();
  await page.getByRole("button", { name: "Curso de español" }).click();
  await page.getByRole("button", { name: /robótico/ }).click();
  await page.getByRole("button", { name: /^Clase 9 / }).click();
  await page.getByRole("button", { name: /Commencer le dialogue/ }).click();
  const start = robot(page).getByRole("button", { name: "Commencer le dialogue" });
  await start.click();
  await expect(robot(page).getByText("Oui, c’est mon premier jour de travail.")).toBeVisible();
  for (let phrase = 1; phrase <= 8; phrase += 1) {
    await expect(robot(page).getByText(`Frase ${phrase} de 8`)).toBeVisible();
    await robot(page).getByRole("button", { name: "Répondre" }).click();
  }
  await expect(robot(page).getByText("Tu as terminé")).toBeVisible();
  await robot(page).getByRole("button", { name: "Dialogue suivant" }).click();
  await expect(page.getByRole("heading", { name: "Diálogo 10 / 55" })).toBeVisible();
  await expect(start).toBeVisible();
});

test("the trial ends in the course, and a refused microphone is explained", async ({ page }) => {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = async () => {
      throw new DOMException("denied", "NotAllowedError");
    };
  });
  await page.goto("/HablarEspanolScreen?demo=1");
  await page.getByRole("button", { name: /Empezar demo/ }).click();
  await expect(page.getByRole("alertdialog")).toContainText("Necesitamos acceso al micrófono para practicar.");
  await answerAlert(page, "OK");
  await expect(page.getByText("Permite el micrófono en los ajustes")).toBeVisible();

  await readsAloud(page);
  const spoken = await listensToRobot(page);
  await page.reload();
  await page.getByRole("button", { name: /Empezar demo/ }).click();
  await robot(page)
    .getByRole("button", { name: /Empezar diálogo/ })
    .click();
  for (let answer = 1; answer <= 3; answer += 1) {
    await expect(robot(page).getByText(`Frase ${answer} de 3`)).toBeVisible();
    await robot(page).getByRole("button", { name: "Responder" }).click();
  }
  await expect.poll(() => spoken.at(-1)).toContain("despedirte");
  await robot(page).getByRole("button", { name: "Siguiente diálogo" }).click();
  await expect.poll(() => spoken.at(-1)).toBe("");
  await answerAlert(page, "الذهاب إلى Curso A1");
  await expect(page).toHaveURL(/A1_Acceso/);
});

test("a live dialogue opens on its own place in the list", async ({ page }) => {
  await page.goto("/DialogosLiveScreen");
  await page.getByRole("button", { name: /^LIVE 3/ }).click();
  await expect(page.getByText("Seleccionado: Clase 50 - Avería en casa (temporal)")).toBeVisible();
  await expect(page.getByRole("radio")).toHaveCount(0);
});

test("on a small phone the phrase stands above the buttons, with the app's own Arabic when no translation comes", async ({
  page,
}) => {
  await readsAloud(page);
  await page.route("**/translate_a/**", (route) => route.abort());
  await page.setViewportSize({ width: 320, height: 640 });
  await page.goto("/DialogosLiveScreen");
  await page.getByRole("button", { name: /^LIVE 1/ }).click();
  await page.getByRole("button", { name: /Empezar diálogo/ }).click();
  const start = robot(page).getByRole("button", { name: /Empezar diálogo/ });
  await expect(start).toBeInViewport({ ratio: 1 });
  await start.click();
  const translation = robot(page).getByText("أريد أن أتسجّل في البلدية بعنواني الجديد.");
  const phrase = (await translation.boundingBox())!;
  const buttons = (await robot(page).getByRole("button", { name: "Responder" }).boundingBox())!;
  expect(phrase.y + phrase.height).toBeLessThan(buttons.y);
});
