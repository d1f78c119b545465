import fs from "node:fs";
import http from "node:http";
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

  /** Opens a live query and gives what it tells, as it comes. */
  async function listen(token: string, structuredQuery: object, resumeToken?: string) {
    const channel = `${address}/google.firestore.v1.Firestore/Listen/channel?VER=8`;
    const parent = "projects/solvaria-local/databases/(default)/documents";
    const target = { addTarget: { targetId: 2, query: { parent, structuredQuery }, resumeToken } };
    const headers = `Authorization:Bearer ${token}`;
    const body = new URLSearchParams({ headers, count: "1", ofs: "0", req0___data__: JSON.stringify(target) });
    const opened = await fetch(`${channel}&RID=1`, { method: "POST", body });
    const heard = { text: "" };
    http
      .get(`${channel}&RID=rpc&AID=0&SID=${opened.headers.get("X-HTTP-Session-Id")}`, (answer) => {
        answer.setEncoding("utf8").on("data", (piece) => (heard.text += piece));
      })
      .on("error", () => {});
    return heard;
  }

  return {
    address,
    listen,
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
