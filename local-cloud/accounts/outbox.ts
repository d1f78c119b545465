import { randomUUID } from "node:crypto";
import fs from "node:fs";
import path from "node:path";

export interface Mail {
  subject: string;
  text: string;
}

/** There is no mail here: what would be sent lies as a readable file in the folder `outbox`. */
export class Outbox {
  private readonly folder: string;

  constructor(dataDir: string) {
    this.folder = path.join(dataDir, "outbox");
  }

  put(to: string, { subject, text }: Mail) {
    fs.mkdirSync(this.folder, { recursive: true });
    const name = `${new Date().toISOString().replace(/:/g, "-")}-${randomUUID().slice(0, 8)}.txt`;
    fs.writeFileSync(path.join(this.folder, name), `To: ${to}\nSubject: ${subject}\n\n${text}\n`, { mode: 0o600 });
    console.log(`[cloud] A mail lies in outbox/${name}`);
  }
}
