import { BACKEND_URL } from "@/settings";
import { withTimeLimit } from "@/waiting";

import { app, embeddedCloud } from "./firebase";

/** The client's library calls that an expired token, just as when another device has set a new password. */
export async function isAccountDeleted(refreshToken: string): Promise<boolean> {
  const host = `${embeddedCloud ? `${BACKEND_URL}/` : "https://"}securetoken.googleapis.com`;
  const asked = fetch(`${host}/v1/token?key=${app.options.apiKey}`, {
    method: "POST",
    headers: { "Content-Type": "application/x-www-form-urlencoded" },
    body: `grant_type=refresh_token&refresh_token=${encodeURIComponent(refreshToken)}`,
  }).then((reply) => reply.json());
  return (await withTimeLimit(asked)).error?.message === "USER_NOT_FOUND";
}
