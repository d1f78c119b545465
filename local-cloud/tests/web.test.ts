import fs from "node:fs";
import http from "node:http";
import path from "node:path";
import { scratchFolder, startCloud } from "./cloud";
import type { Cloud } from "./cloud";

const folder = scratchFolder();
const webRoot = path.join(folder, "dist");
const script = 'console.log("hola");'.repeat(1000);
let cloud: Cloud;

beforeAll(async () => {
  fs.mkdirSync(webRoot);
  fs.mkdirSync(path.join(folder, "dist-secret"));
  fs.writeFileSync(path.join(folder, "secret.txt"), "secret");
  fs.writeFileSync(path.join(folder, "dist-secret", "secret.txt"), "secret");
  fs.writeFileSync(path.join(webRoot, "index.html"), "the app");
  fs.writeFileSync(path.join(webRoot, "entry-0123456789abcdef0123456789abcdef.js"), script);
  fs.writeFileSync(path.join(webRoot, "sound.mp3"), "0123456789");
  cloud = await startCloud({ webRoot });
});

afterAll(async () => {
  await cloud.close();
  fs.rmSync(folder, { recursive: true, force: true });
});

/** `fetch` would tidy the path before it sends it. */
const get = (rawPath: string, headers: http.OutgoingHttpHeaders = {}) =>
  new Promise<{ status: number; headers: http.IncomingHttpHeaders; body: string }>((resolve, reject) => {
    const { hostname, port } = new URL(cloud.address);
    http
      .get({ hostname, port, path: rawPath, headers }, (response) => {
        let body = "";
        response.setEncoding("latin1").on("data", (chunk) => (body += chunk));
        response.on("end", () => resolve({ status: response.statusCode!, headers: response.headers, body }));
      })
      .on("error", reject);
  });

test.each([
  ["/", 200, "the app"],
  ["/A1_Acceso/clases/Unidad1", 200, "the app"],
  ["/B1_Umbral/clases/Compras.backup", 200, "the app"],
  ["/missing.js", 404, "Not found"],
  ["/../secret.txt", 404, "Not found"],
  ["/%2e%2e/secret.txt", 404, "Not found"],
  ["/..%2fsecret.txt", 404, "Not found"],
  ["/..%2fdist-secret/secret.txt", 404, "Not found"],
  ["/a%00.txt", 404, "Not found"],
])("%s is %i", async (sitePath, status, body) => {
  expect(await get(sitePath)).toMatchObject({ status, body });
});

test("a broken address is refused, not an inner fault", async () => expect((await get("/%ff")).status).toBe(400));

test("scripts come compressed and are kept for ever, the page itself is asked for again", async () => {
  const name = "/entry-0123456789abcdef0123456789abcdef.js";
  const { headers, body } = await get(name, { "Accept-Encoding": "gzip, br" });
  expect(headers).toMatchObject({ "content-encoding": "br", "cache-control": expect.stringContaining("immutable") });
  expect(body.length).toBeLessThan(script.length / 10);
  expect(await (await fetch(cloud.address + name)).text()).toBe(script);

  const first = await get("/");
  expect(first.headers["cache-control"]).toBe("no-cache");
  expect((await get("/", { "If-None-Match": first.headers.etag })).status).toBe(304);
});

test.each([
  ["bytes=2-4", 206, "234"],
  ["bytes=7-", 206, "789"],
  ["bytes=-2", 206, "89"],
  ["bytes=8-99", 206, "89"],
  ["bytes=10-", 416, ""],
])("a player asking for %s", async (range, status, body) => {
  expect(await get("/sound.mp3", { Range: range })).toMatchObject({ status, body });
});
