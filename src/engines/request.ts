import { WAIT_MS } from "@/waiting";

type Reply = { ok: boolean; status: number; text: string };

/**
 * Asks another server and reads its answer whole. Fails without an answer, and when it is not complete within
 * `limitMs`: one silent server must not keep a learner waiting for ever.
 */
export async function request(
  address: string,
  init: RequestInit = {},
  limitMs = WAIT_MS.request,
  read = (reply: Response) => reply.text(),
): Promise<Reply> {
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), limitMs);
  try {
    const reply = await fetch(address, { ...init, signal: stop.signal });
    return { ok: reply.ok, status: reply.status, text: await read(reply) };
  } finally {
    clearTimeout(timer);
  }
}

/** A text as JSON; undefined when it is none. */
export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

export const postJson = (address: string, body: unknown, limitMs?: number) =>
  request(
    address,
    { method: "POST", headers: { "Content-Type": "application/json" }, body: JSON.stringify(body) },
    limitMs,
  );
