import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

import { check, checkTests, checkTypes, finish } from "./checkRunner.mjs";
import { buildWeb, findChromium, installPackages, npx } from "./project.mjs";

installPackages();
const chromium = findChromium();
const reports = mkdtempSync(join(tmpdir(), "solvaria-test-"));
const report = (name) => join(reports, name);

await Promise.all([
  checkTypes(),
  check("Lint", npx("eslint", ".", "--max-warnings", "0")),
  check("Format", npx("prettier", "--check", ".")),
]);
await checkTests("Unit tests", [], { CHROMIUM: chromium });
await check("Android bundle", npx("expo", "export", "-p", "android", "--output-dir", report("android")));
buildWeb();
await check("Journeys in the browser", npx("playwright", "test"), {
  env: { CHROMIUM: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: report("journeys.json") },
  count: {
    file: report("journeys.json"),
    read: ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
  },
});

rmSync(reports, { recursive: true, force: true });
finish();
