import { randomUUID } from "node:crypto";
import fs from "node:fs";
import path from "node:path";
import { sendJson } from "./http";
import type { Route } from "./http";

/**
 * Two servers on one data folder would each write down only half of what happens. So a running one
 * leaves its address and a secret word in the folder; whoever comes later asks there for the word.
 * A server that was killed does not answer, and its note does no harm.
 */
export class DataFolder {
  private readonly note: string;
  private readonly word = randomUUID();

  private constructor(folder: string) {
    this.note = path.join(folder, "running.json");
  }

  static async open(folder: string): Promise<DataFolder> {
    fs.mkdirSync(folder, { recursive: true });
    const opened = new DataFolder(folder);
    if (await opened.isInUse()) throw new Error(`Another Solvaria server already works with the data folder ${folder}`);
    return opened;
  }

  readonly route: Route = {
    method: "GET",
    path: /^\/api\/running$/,
    answer: ({ response }) => sendJson(response, this.word),
  };

  claim(host: string | undefined, port: number) {
    fs.writeFileSync(
      this.note,
      JSON.stringify({ address: `http://${host ?? "127.0.0.1"}:${port}/api/running`, word: this.word }),
    );
  }

  release() {
    fs.rmSync(this.note, { force: true });
  }

  private async isInUse(): Promise<boolean> {
    try {
      const { address, word } = JSON.parse(fs.readFileSync(this.note, "utf8"));
      const answer = await fetch(address, { signal: AbortSignal.timeout(1000) });
      return (await answer.json()) === word;
    } catch {
      return false;
    }
  }
}
