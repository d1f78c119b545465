import { spawn } from "node:child_process";
import { existsSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

import { buildWeb, findChromium, installPackages, npx, root, say } from "./project.mjs";

installPackages();
const chromium = findChromium();
const reports = mkdtempSync(join(tmpdir(), "solvaria-test-"));
const report = (name) => join(reports, name);
const total = { passed: 0, failed: 0 };

/** Runs one check with its output held back until it ends, so that checks can run side by side. */
function check(name, [command, args], { env = {}, count } = {}) {
  const start = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, env: { ...process.env, CI: "1", EXPO_OFFLINE: "1", ...env } });
    const output = [];
    child.stdout.on("data", (data) => output.push(data));
    child.stderr.on("data", (data) => output.push(data));
    child.on("close", (code) => {
      const result = (count && existsSync(count.file) && count.read(JSON.parse(readFileSync(count.file, "utf8")))) || {
        passed: code === 0 ? 1 : 0,
        failed: code === 0 ? 0 : 1,
      };
      if (code !== 0 && result.failed === 0) result.failed = 1;
      total.passed += result.passed;
      total.failed += result.failed;
      say(
        `${name}: ${code === 0 ? "fine" : "FAILED"} (${result.passed} passed, ${result.failed} failed, ${Math.round((Date.now() - start) / 1000)} s)`,
      );
      if (code !== 0) process.stdout.write(Buffer.concat(output));
      resolve(code === 0);
    });
  });
}

await Promise.all([
  check("Types, phone", npx("tsc", "--noEmit")),
  check("Types, web", npx("tsc", "--noEmit", "-p", "tsconfig.web.json")),
  check("Lint", npx("eslint", ".", "--max-warnings", "0")),
]);
await check("Unit tests", npx("jest", "--json", `--outputFile=${report("jest.json")}`), {
  env: { CHROMIUM: chromium },
  count: {
    file: report("jest.json"),
    read: (result) => ({
      passed: result.numPassedTests,
      failed: result.numFailedTests + result.numRuntimeErrorTestSuites,
    }),
  },
});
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
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);
