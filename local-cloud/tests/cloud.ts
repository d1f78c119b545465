import fs from "node:fs";
import os from "node:os";
import path from "node:path";
import { startLocalCloud } from "../server";
import type { LocalCloudOptions } from "../server";

export const scratchFolder = () => fs.mkdtempSync(path.join(os.tmpdir(), "solvaria-cloud-"));

/** An embedded cloud on a free port with an empty data folder. */
export async function startCloud(options: Partial<LocalCloudOptions> = {}) {
  const dataDir = scratchFolder();
  const cloud = await startLocalCloud({ port: 0, host: "127.0.0.1", dataDir, webRoot: dataDir, ...options });
  const address = `http://127.0.0.1:${cloud.port}`;

  async function post(sitePath: string, body: unknown, token?: string) {
    const headers = token ? { Authorization: `Bearer ${token}` } : undefined;
    const response = await fetch(address + sitePath, { method: "POST", headers, body: JSON.stringify(body) });
    return { status: response.status, body: await response.json() };
  }

  return {
    address,
    dataDir,
    post,
    account: (method: string, body: object) => post(`/identitytoolkit.googleapis.com/v1/accounts:${method}`, body),
    async close() {
      await cloud.close();
      fs.rmSync(dataDir, { recursive: true, force: true });
    },
  };
}

export type Cloud = Awaited<ReturnType<typeof startCloud>>;
