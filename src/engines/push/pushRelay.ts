import { PUSH_RELAY_URL } from "@/settings";

export type PushMessage = {
  to: string;
  title: string;
  body: string;
  data: { type: string; [key: string]: string };
  sound: "default";
  channelId: "default";
  priority: "high";
};

const BATCH_SIZE = 100;

/** Whether a stored token is one of the relay's own, in its older or newer form. */
export const isRelayPushToken = (token: unknown): token is string =>
  typeof token === "string" && /^Expo(nent)?PushToken/.test(token);

type Ticket = { status?: string; message?: string };

/** Sends the messages in batches, one after another. What the relay refuses is logged; without a connection it throws. */
export async function sendPushBatches(messages: PushMessage[]): Promise<void> {
  for (let start = 0; start < messages.length; start += BATCH_SIZE) {
    const reply = await fetch(PUSH_RELAY_URL, {
      method: "POST",
      headers: { Accept: "application/json", "Content-Type": "application/json" },
      body: JSON.stringify(messages.slice(start, start + BATCH_SIZE)),
    });
    const answer: { data?: Ticket[] } | null = await reply.json().catch(() => null);
    if (!reply.ok) {
      console.warn(`Push batch ${start / BATCH_SIZE} refused:`, reply.status);
      continue;
    }
    const failed = Array.isArray(answer?.data) ? answer.data.filter(({ status }) => status === "error") : [];
    // The relay's own words can name the token; how many failed is enough to look into it.
    if (failed.length) console.warn(`Push batch ${start / BATCH_SIZE}: ${failed.length} messages failed`);
  }
}
