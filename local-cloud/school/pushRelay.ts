import { randomUUID } from "node:crypto";
import fs from "node:fs";
import path from "node:path";
import { pushMessages } from "../door/messages";
import type { PushMessage } from "../door/messages";
import { countKept } from "../limits/allowance";
import { listBody, readJson, route } from "../http";

/** No phone is reached from here: each message lies as a readable line in the file `push-messages.txt`. */
export function deliver(dataDir: string, messages: PushMessage[]) {
  const lines = messages
    .map(({ to, title, body: text }) => `${new Date().toISOString()}  ${JSON.stringify({ to, title, text })}\n`)
    .join("");
  countKept("lines", lines.length);
  fs.appendFileSync(path.join(dataDir, "push-messages.txt"), lines, { mode: 0o600 });
}

/** The relay as the administrator's app speaks to it. */
export function pushRelayRoutes(dataDir: string) {
  return [
    route("POST", /^\/--\/api\/v2\/push\/send$/, async ({ request }) => {
      const messages = await readJson(request, pushMessages, listBody);
      deliver(dataDir, messages);
      return { data: messages.map(() => ({ status: "ok", id: randomUUID() })) };
    }),
  ];
}
