import { randomUUID } from "node:crypto";
import fs from "node:fs";
import path from "node:path";
import { parseJson, readBytes, Refusal, sendJson } from "../http";
import type { Route } from "../http";

const MOST_PER_REQUEST = 100;

interface PushMessage {
  to?: unknown;
  title?: string;
  body?: string;
}

/** No phone is reached from here: each message lies as a readable line in the file `push-messages.txt`. */
export function pushRelayRoutes(dataDir: string): Route[] {
  const file = path.join(dataDir, "push-messages.txt");
  return [
    {
      method: "POST",
      path: /^\/--\/api\/v2\/push\/send$/,
      async answer({ request, response }) {
        const body = parseJson((await readBytes(request)).toString());
        const messages: PushMessage[] = Array.isArray(body) ? body : [body];
        if (messages.length > MOST_PER_REQUEST)
          throw new Refusal("INVALID_ARGUMENT", `At most ${MOST_PER_REQUEST} messages in one request`);

        const tickets = messages.map((message) =>
          typeof message?.to === "string" && message.to
            ? { status: "ok", id: randomUUID() }
            : { status: "error", message: "A message needs the push token it goes to" },
        );
        const lines = messages
          .filter((_, index) => tickets[index].status === "ok")
          .map(({ to, title, body: text }) => `${new Date().toISOString()}  ${JSON.stringify({ to, title, text })}\n`);
        fs.appendFileSync(file, lines.join(""), { mode: 0o600 });
        sendJson(response, { data: tickets });
      },
    },
  ];
}
