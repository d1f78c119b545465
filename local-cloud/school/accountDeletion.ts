import { hashing } from "../accounts/passwords";
import { deletionForm, signInWithPassword } from "../door/messages";
import { Refusal, readForm, route } from "../http";
import { escapeHtml, page, sendForm } from "../page";
import { callerAddress } from "../thisMachine";
import { deletionTexts } from "./accountDeletionTexts";
import type { DeletionTexts } from "./accountDeletionTexts";
import { eraseLearner } from "./erasure";
import type { School } from "./school";

function textsFor(language: string | null): { language: string; texts: DeletionTexts } {
  const known = language !== null && Object.hasOwn(deletionTexts, language) ? language : "es";
  return { language: known, texts: deletionTexts[known] };
}

const languageLinks = (current: string) =>
  Object.entries(deletionTexts)
    .map(([language, { name }]) =>
      language === current
        ? `<strong lang="${language}">${name}</strong>`
        : `<a lang="${language}" href="?lang=${language}">${name}</a>`,
    )
    .join(" · ");

const items = (list: string[]) => `<ul>${list.map((item) => `<li>${item}</li>`).join("")}</ul>`;

const form = (texts: DeletionTexts, language: string, email: string, problem: string) => `
  <h1>${texts.title}</h1>
  <p>${texts.introduction}</p>
  <h2>${texts.deletedHeading}</h2>
  ${items(texts.deleted)}
  <p>${texts.device}</p>
  <h2>${texts.formHeading}</h2>
  ${problem && `<p role="alert" class="problem">${problem}</p>`}
  <form method="post" action="?lang=${language}">
    <label>${texts.email}<input name="email" type="email" dir="ltr" autocomplete="username" required value="${escapeHtml(email)}"></label>
    <label>${texts.password}<input name="password" type="password" dir="ltr" autocomplete="current-password" required></label>
    <label class="check"><input name="sure" type="checkbox" required><span>${texts.sure}</span></label>
    <button class="danger">${texts.button}</button>
  </form>
  <p>${texts.noPassword}</p>`;

const done = (texts: DeletionTexts) => `<h1>${texts.doneTitle}</h1><p role="status">${texts.done}</p>`;

/** The page to which the app sends a learner who wants to leave. */
export function accountDeletionRoutes(school: School) {
  const path = /^\/account-deletion\/?$/;

  const show = (language: string, title: string, content: string) =>
    page(title, `<nav>${languageLinks(language)}</nav>${content}`, language);

  return [
    route("GET", path, ({ response, url }) => {
      const { language, texts } = textsFor(url.searchParams.get("lang"));
      sendForm(response, show(language, texts.title, form(texts, language, "", "")));
    }),
    route("POST", path, async ({ request, response, url }) => {
      const { language, texts } = textsFor(url.searchParams.get("lang"));
      const { sure, password, ...typed } = await readForm(request, deletionForm);
      const email = typed.email.trim();
      let content: string;
      try {
        if (!sure) throw new Refusal("INVALID_ARGUMENT", "NOT_SURE");
        const caller = callerAddress(request);
        const learner = signInWithPassword({ email, password });
        const enter = () => school.accounts.signIn(learner.email, learner.password, caller);
        eraseLearner(school, (await hashing.take(caller, enter)).id);
        content = done(texts);
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        content = form(texts, language, email, texts.problems[error.message] ?? texts.wrong);
      }
      sendForm(response, show(language, texts.title, content));
    }),
  ];
}
