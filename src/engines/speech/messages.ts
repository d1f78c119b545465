export type SpeechPageMessage =
  | { type: "status"; payload: "start" | "end" }
  | { type: "error"; payload?: string }
  /** With a percent from a scoring page, the bare transcript from a transcript page. */
  | { type: "result"; payload?: string | { text: string; percent: number } };

/** The message in a posted text; nothing when the text is no message. */
export function parseSpeechMessage(text: string): SpeechPageMessage | undefined {
  try {
    const message = JSON.parse(text || "{}");
    return typeof message?.type === "string" ? message : undefined;
  } catch {
    return undefined;
  }
}
