import { createHmac, randomBytes, timingSafeEqual } from "node:crypto";
import fs from "node:fs";
import path from "node:path";

/** What an identity token says; the client library and the access rules read it. */
export interface Claims {
  sub: string;
  user_id: string;
  email?: string;
  email_verified: boolean;
  name?: string;
  picture?: string;
  /** As in a renewal token. */
  session: number;
  iat: number;
  exp: number;
  /** Makes every token differ; the client takes over a new renewal token only beside a new identity token. */
  jti: string;
  firebase: { sign_in_provider: string };
}

/** Lets its holder renew a sign-in or choose a new password, until the account's session number changes. */
export interface Ticket {
  sub: string;
  session: number;
  provider?: string;
  exp?: number;
}

interface Contents {
  identity: Claims;
  renewal: Ticket;
  reset: Ticket;
}

const encode = (data: object) => Buffer.from(JSON.stringify(data)).toString("base64url");

const keyLength = 32;

/** Signed, so that nobody else in the same network can make one up. */
export class TokenSigner {
  private readonly key: Buffer;

  constructor(dataDir: string) {
    const file = path.join(dataDir, "token-key");
    if (!fs.existsSync(file)) {
      // Half a key must not take its place, on a full disk or in a power cut.
      fs.writeFileSync(`${file}.new`, randomBytes(keyLength), { mode: 0o600, flush: true });
      fs.renameSync(`${file}.new`, file);
    }
    this.key = fs.readFileSync(file);
    if (this.key.length < keyLength)
      throw new Error(`The key in ${file} is broken. Delete it to get a new one; everybody then signs in again.`);
  }

  sign<Kind extends keyof Contents>(kind: Kind, content: Contents[Kind]): string {
    const text = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(content)}`;
    return `${text}.${this.signature(kind, text).toString("base64url")}`;
  }

  /** The content of a token that is ours, of this kind and not expired. */
  verify<Kind extends keyof Contents>(kind: Kind, token: string): Contents[Kind] | undefined {
    const [header, payload, signature = ""] = token.split(".");
    const expected = this.signature(kind, `${header}.${payload}`);
    const given = Buffer.from(signature, "base64url");
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
    const content = JSON.parse(Buffer.from(payload, "base64url").toString()) as Contents[Kind];
    return (content.exp ?? Infinity) > Date.now() / 1000 ? content : undefined;
  }

  private signature(kind: string, text: string) {
    return createHmac("sha256", this.key).update(`${kind} ${text}`).digest();
  }
}
