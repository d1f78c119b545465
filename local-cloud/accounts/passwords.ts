import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";
import { Turns } from "../limits/turns";

/** A password takes a processor for a moment. One of Node's four threads for such work stays free for files. */
export const hashing = new Turns(3, 300);

export interface PasswordHash {
  salt: string;
  hash: string;
}

const derive = (password: string, salt: string) =>
  new Promise<Buffer>((resolve, reject) =>
    scrypt(password.normalize("NFKC"), salt, 32, (error, key) => (error ? reject(error) : resolve(key))),
  );

export async function hashPassword(password: string): Promise<PasswordHash> {
  const salt = randomBytes(16).toString("base64");
  return { salt, hash: (await derive(password, salt)).toString("base64") };
}

export async function isPassword(password: string, { salt, hash }: PasswordHash): Promise<boolean> {
  return timingSafeEqual(await derive(password, salt), Buffer.from(hash, "base64"));
}
