/** Prints what the start of the app costs, beside an empty app with the same router built in the same run. */
import { execFileSync } from "node:child_process";
import { mkdtempSync, readdirSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, relative } from "node:path";

import { chromium, type Browser, type CDPSession, type Page } from "@playwright/test";

import { startLocalCloud } from "../local-cloud/server";

const RUNS = 5;
const SCREENS = 50;
const project = join(__dirname, "..");
const scratch = mkdtempSync(join(tmpdir(), "solvaria-bench-"));

type Router = { push(address: string): void };
type App = { name: string; webRoot: string; readyText: string; screens: string[] };
type Figures = { kilobytes: number; milliseconds: number; megabytes: number; elements: number };

function buildEmptyApp(): string {
  const webRoot = join(scratch, "empty");
  execFileSync("npx", ["--no-install", "expo", "export", "-p", "web", "--output-dir", webRoot], {
    cwd: join(__dirname, "empty-app"),
    env: { ...process.env, EXPO_OFFLINE: "1", CI: "1" },
    stdio: "ignore",
  });
  return webRoot;
}

/** The addresses of the app's own screens, read off the route files. */
function screensOfTheApp(): string[] {
  const routes = join(project, "app");
  return readdirSync(routes, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && !/^(_layout|\+|\[|index)/.test(entry.name))
    .map((entry) =>
      `/${relative(routes, join(entry.parentPath, entry.name))}`.replace("/(tabs)", "").replace(/\.tsx$/, ""),
    )
    .sort()
    .slice(0, SCREENS);
}

async function start(browser: Browser, address: string, readyText: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript({ path: join(__dirname, "catchRouter.js") });
  const tools = await context.newCDPSession(page);
  let bytes = 0;
  await tools.send("Network.enable");
  tools.on("Network.loadingFinished", (event) => (bytes += event.encodedDataLength));
  await tools.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  const begin = performance.now();
  await page.goto(address, { waitUntil: "commit" });
  await page.getByText(readyText).first().waitFor();
  return { page, tools, context, bytes, milliseconds: performance.now() - begin };
}

/** As a learner goes: each screen stays alive beneath the next. */
async function openScreens({ page, tools }: { page: Page; tools: CDPSession }, screens: string[]) {
  await tools.send("Emulation.setCPUThrottlingRate", { rate: 1 });
  for (const screen of screens) {
    await page.evaluate((address) => (window as unknown as { router: Router }).router.push(address), screen);
    await page.waitForTimeout(250);
  }
  await tools.send("HeapProfiler.collectGarbage");
  const elements = await page.evaluate(() => document.querySelectorAll("*").length);
  return { heap: (await tools.send("Runtime.getHeapUsage")).usedSize, elements };
}

async function measure(browser: Browser, app: App): Promise<Figures> {
  const cloud = await startLocalCloud({ port: 0, dataDir: join(scratch, app.name), webRoot: app.webRoot });
  const address = `http://localhost:${cloud.port}/`;
  const times: number[] = [];
  let bytes = 0;
  let held = { heap: 0, elements: 0 };
  for (let turn = 0; turn < RUNS; turn++) {
    const opened = await start(browser, address, app.readyText);
    times.push(opened.milliseconds);
    bytes = opened.bytes;
    if (turn === RUNS - 1) held = await openScreens(opened, app.screens);
    await opened.context.close();
  }
  await cloud.close();
  return {
    kilobytes: bytes / 1024,
    milliseconds: times.sort((a, b) => a - b)[Math.floor(RUNS / 2)],
    megabytes: held.heap / 1024 / 1024,
    elements: held.elements,
  };
}

async function main() {
  const apps: App[] = [
    {
      name: "empty",
      webRoot: buildEmptyApp(),
      readyText: "Empty",
      screens: Array.from({ length: SCREENS }, (_, n) => `/s${n}`),
    },
    {
      name: "solvaria",
      webRoot: join(project, "dist"),
      readyText: "Escuela Virtual · Español–Árabe",
      screens: screensOfTheApp(),
    },
  ];
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || undefined });
  const [empty, solvaria] = [await measure(browser, apps[0]), await measure(browser, apps[1])];
  await browser.close();
  rmSync(scratch, { recursive: true, force: true });

  const rows: [string, keyof Figures, string][] = [
    ["Compressed bytes before the home menu shows", "kilobytes", "KB"],
    [`Time until it shows (median of ${RUNS}, processor slowed 4×)`, "milliseconds", "ms"],
    [`Memory with ${SCREENS} screens open`, "megabytes", "MB"],
    ["Elements in the page then", "elements", ""],
  ];
  for (const [title, key, unit] of rows) {
    const figure = (value: number) => `${value.toFixed(key === "megabytes" ? 1 : 0)} ${unit}`.trim();
    console.log(
      `${title}: ${figure(solvaria[key])}, empty app ${figure(empty[key])} (×${(solvaria[key] / empty[key]).toFixed(2)})`,
    );
  }
}

void main();
