import type { ServerResponse } from "node:http";
import { send } from "./http";

const entities: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => entities[sign]);

const style = `
  :root { color-scheme: light dark; --accent: #1565c0; --problem: #b71c1c; --line: #8886 }
  @media (prefers-color-scheme: dark) { :root { --accent: #90caf9; --problem: #ff8a80 } }
  body { font: 1.05rem/1.55 system-ui, sans-serif; max-width: 38rem; margin: 0 auto; padding: 1.25rem }
  h1 { font-size: 1.5rem; line-height: 1.25 }
  h2 { font-size: 1.15rem; margin-top: 2rem }
  a { color: var(--accent) }
  form { display: grid; gap: 1rem; margin: 1.5rem 0 }
  label { display: grid; gap: .35rem }
  label.check { grid-template-columns: auto 1fr; align-items: start; gap: .6rem }
  input:not([type=checkbox]) { font: inherit; padding: .7rem; border: 1px solid var(--line); border-radius: .5rem; min-width: 0 }
  input[type=checkbox] { width: 1.3rem; height: 1.3rem; margin: .15rem 0 }
  button { font: inherit; font-weight: 600; padding: .8rem; border: 0; border-radius: .5rem; background: #1565c0; color: #fff }
  button.danger { background: #b71c1c }
  .problem { color: var(--problem); font-weight: 600 }
`;

/** A page of the school's own, outside the app; `content` is HTML. */
export const page = (title: string, content: string, language = "es") => `<!doctype html>
<html lang="${language}" dir="${language === "ar" ? "rtl" : "ltr"}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="referrer" content="no-referrer">
<title>${escapeHtml(title)} · Solvaria</title>
<style>${style}</style>
<main>${content}</main>
</html>
`;

/** For pages with a form: inside a stranger's page a learner could be led to fill in and send it unknowingly. */
export function sendForm(response: ServerResponse, html: string) {
  response.setHeader("X-Frame-Options", "DENY");
  send(response, 200, "text/html; charset=utf-8", html);
}
