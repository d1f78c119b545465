import { randomUUID } from "node:crypto";
import fs from "node:fs";
import type { IncomingMessage } from "node:http";
import path from "node:path";
import { countKept } from "../limits/allowance";
import { listBody, parseJson, readBytes, Refusal, sendJson } from "../http";
import type { Route } from "../http";

const MOST_PER_REQUEST = 100;

export interface PushMessage {
  to?: unknown;
  title?: string;
  body?: string;
}

/** No phone is reached from here: each message lies as a readable line in the file `push-messages.txt`. */
export function deliver(dataDir: string, messages: PushMessage[]) {
  const lines = messages
    .map(({ to, title, body: text }) => `${new Date().toISOString()}  ${JSON.stringify({ to, title, text })}\n`)
    .join("");
  countKept("lines", lines.length);
  fs.appendFileSync(path.join(dataDir, "push-messages.txt"), lines, { mode: 0o600 });
}

export async function readMessages(request: IncomingMessage): Promise<PushMessage[]> {
  const body = parseJson((await readBytes(request, listBody)).toString());
  const messages: PushMessage[] = Array.isArray(body) ? body : [body];
  if (messages.length > MOST_PER_REQUEST)
    throw new Refusal("INVALID_ARGUMENT", `At most ${MOST_PER_REQUEST} messages in one request`);
  return messages;
}

/** The relay as the administrator's app speaks to it. */
export function pushRelayRoutes(dataDir: string): Route[] {
  return [
    {
      method: "POST",
      path: /^\/--\/api\/v2\/push\/send$/,
      async answer({ request, response }) {
        const messages = await readMessages(request);
        const tickets = messages.map((message) =>
          typeof message?.to === "string" && message.to
            ? { status: "ok", id: randomUUID() }
            : { status: "error", message: "A message needs the push token it goes to" },
        );
        deliver(
          dataDir,
          messages.filter((_, index) => tickets[index].status === "ok"),
        );
        sendJson(response, { data: tickets });
      },
    },
  ];
}
