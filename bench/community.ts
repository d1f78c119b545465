/**
 * Prints what the community's pages cost a learner in a small and in a large school: seconds until the page is calm,
 * its longest freeze, and the documents that she reads. Both schools fill every page's first window.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

import { chromium, type Browser, type Page } from "@playwright/test";

import { startLocalCloud } from "../local-cloud/server";
import { startCountingProxy } from "./countingProxy";
import { fillSchool, LEARNER, type SchoolSize } from "./school";

const SCHOOLS: Record<"small" | "large", SchoolSize> = {
  small: { learners: 60, messages: 300, posts: 60, notices: 60 },
  large: { learners: 10_000, messages: 20_000, posts: 5_000, notices: 1_000 },
};

const PAGES = {
  "Home menu": "/",
  "Group room": "/ChatScreen",
  Forum: "/ForumScreen",
  "All news": "/NotificationsScreen",
  "Private chats": "/PrivateChatsScreen",
};

/** Nothing may move for so long before a page counts as calm. */
const CALM_MS = 3_000;
const PATIENCE_MS = 400_000;

type Cost = { seconds: number; freeze: number; documents: number };
type Router = { push(address: string): void };
type Watched = Window & typeof globalThis & { router: Router; tasks: { end: number; length: number }[] };

/** Notes when the page was busy for longer than a learner overlooks. */
function watchTasks() {
  const tasks: { end: number; length: number }[] = [];
  (window as Watched).tasks = tasks;
  new PerformanceObserver((list) => {
    for (const { startTime, duration } of list.getEntries())
      tasks.push({ end: performance.timeOrigin + startTime + duration, length: duration });
  }).observe({ type: "longtask" });
}

async function signIn(page: Page, address: string) {
  await page.goto(`${address}/LoginScreen`);
  const fields = page.getByRole("textbox");
  await fields.nth(0).fill(LEARNER.email);
  await fields.nth(1).fill(LEARNER.password);
  await page.getByRole("button", { name: "Se connecter" }).click();
  await page.getByText(LEARNER.name).first().waitFor();
}

async function measure(browser: Browser, size: SchoolSize): Promise<Cost[]> {
  const dataDir = mkdtempSync(join(tmpdir(), "solvaria-school-"));
  await fillSchool(dataDir, size);
  const cloud = await startLocalCloud({ port: 0, dataDir, webRoot: join(__dirname, "../dist") });
  const proxy = await startCountingProxy(cloud.port);
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, serviceWorkers: "block" });
  const page = await context.newPage();
  await page.addInitScript({ path: join(__dirname, "catchRouter.js") });
  await page.addInitScript(watchTasks);
  await signIn(page, proxy.address);
  // What she reads on the way in belongs to no page.
  await page.waitForTimeout(CALM_MS);
  await (await context.newCDPSession(page)).send("Emulation.setCPUThrottlingRate", { rate: 4 });

  const costs: Cost[] = [];
  for (const path of Object.values(PAGES)) {
    const before = proxy.read.documents;
    const begin = Date.now();
    if (path === "/") await page.goto(proxy.address);
    else await page.evaluate((path) => (window as unknown as Watched).router.push(path), path);
    let calmSince = begin;
    let freeze = 0;
    while (Date.now() < calmSince + CALM_MS && Date.now() < begin + PATIENCE_MS) {
      await page.waitForTimeout(200);
      const tasks = await page.evaluate(() => (window as unknown as Watched).tasks);
      const own = tasks.filter(({ end }) => end > begin);
      calmSince = Math.max(begin, proxy.read.latest, ...own.map(({ end }) => end));
      freeze = Math.max(0, ...own.map(({ length }) => length));
    }
    costs.push({
      seconds: (calmSince - begin) / 1000,
      freeze: freeze / 1000,
      documents: proxy.read.documents - before,
    });
    // The news that waited for her.
    const news = page.getByRole("alertdialog").getByRole("button");
    while (await news.count()) await news.first().click();
  }
  await context.close();
  proxy.close();
  await cloud.close();
  rmSync(dataDir, { recursive: true, force: true });
  return costs;
}

async function main() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || undefined });
  const small = await measure(browser, SCHOOLS.small);
  const large = await measure(browser, SCHOOLS.large);
  await browser.close();

  const tell = ({ seconds, freeze, documents }: Cost) =>
    `calm after ${seconds.toFixed(1)} s, longest freeze ${freeze.toFixed(1)} s, ${documents} documents`;
  const { learners, messages, posts } = SCHOOLS.large;
  console.log(
    `\nA school of ${SCHOOLS.small.learners} learners, and one of ${learners} with ${messages} messages and ${posts} posts (processor slowed 4×)`,
  );
  Object.keys(PAGES).forEach((name, n) => console.log(`${name}: ${tell(small[n])}; large: ${tell(large[n])}`));
  const sum = (costs: Cost[]) => costs.reduce((all, { documents }) => all + documents, 0);
  console.log(`Together: ${sum(small)} documents; large: ${sum(large)}`);
}

void main();
