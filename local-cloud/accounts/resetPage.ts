import { Refusal, readForm } from "../http";
import type { Route } from "../http";
import { escapeHtml, page, sendForm } from "../page";
import { callerAddress } from "../thisMachine";
import type { Accounts } from "./accounts";
import type { Mail } from "./outbox";
import { hashing } from "./passwords";
import type { TokenSigner } from "./tokens";

export const resetMail = (link: string): Mail => ({
  subject: "Solvaria: elige una contraseña nueva",
  text: `Hola:\n\nCon este enlace puedes elegir una contraseña nueva. Vale durante una hora.\n\n${link}\n\nSi no lo has pedido tú, no hagas nada.`,
});

const form = (code: string, problem = "") => `
  <h1>Elige una contraseña nueva</h1>
  ${problem && `<p role="alert" class="problem">${problem}</p>`}
  <form method="post">
    <input type="hidden" name="code" value="${escapeHtml(code)}">
    <label>Contraseña nueva <small>(al menos 6 caracteres)</small>
      <input name="password" type="password" autocomplete="new-password" minlength="6" required autofocus></label>
    <button>Guardar</button>
  </form>`;

const expired = `
  <h1>Este enlace ya no vale</h1>
  <p>Pide otro en la aplicación, en «¿Olvidaste tu contraseña?».</p>`;

const done = `
  <h1>Tu contraseña está cambiada</h1>
  <p>Ya puedes entrar en la aplicación con la contraseña nueva.</p>
  <p><a href="/">Abrir Solvaria</a></p>`;

/** Where the mail's link leads. */
export function resetPageRoutes(accounts: Accounts, tokens: TokenSigner): Route[] {
  const path = /^\/reset-password$/;

  function accountFor(code: string) {
    const ticket = tokens.verify("reset", code);
    const account = ticket && accounts.get(ticket.sub);
    return account?.session === ticket?.session ? account : undefined;
  }

  return [
    {
      method: "GET",
      path,
      answer({ response, url }) {
        const code = url.searchParams.get("code") ?? "";
        sendForm(response, page("Contraseña nueva", accountFor(code) ? form(code) : expired));
      },
    },
    {
      method: "POST",
      path,
      async answer({ request, response }) {
        const fields = await readForm(request);
        const code = fields.get("code") ?? "";
        const account = accountFor(code);
        let content = account ? done : expired;
        try {
          const save = () => accounts.resetPassword(account!.id, fields.get("password"));
          if (account) await hashing.take(callerAddress(request), save);
        } catch (error) {
          if (!(error instanceof Refusal)) throw error;
          content = accountFor(code) ? form(code, "La contraseña es demasiado corta.") : expired;
        }
        sendForm(response, page("Contraseña nueva", content));
      },
    },
  ];
}
