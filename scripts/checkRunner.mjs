import { spawn } from "node:child_process";
import { existsSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

import { npx, root, say } from "./project.mjs";

const total = { passed: 0, failed: 0 };

/** Runs one check with its output held back until it ends, so that checks can run side by side. */
export function check(name, [command, args], { env = {}, count } = {}) {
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
      const verdict = code !== 0 ? "FAILED" : result.passed ? "fine" : "no tests";
      say(
        `${name}: ${verdict} (${result.passed} passed, ${result.failed} failed, ${Math.round((Date.now() - start) / 1000)} s)`,
      );
      if (code !== 0) process.stdout.write(Buffer.concat(output));
      resolve(code === 0);
    });
  });
}

export function checkTypes() {
  const types = (name, project) => {
    const memory = `.expo/types-of-${name}`;
    return check(`Types, ${name}`, npx("tsc", "--noEmit", "-p", project, "--incremental", "--tsBuildInfoFile", memory));
  };
  return Promise.all([types("phone", "tsconfig.json"), types("web", "tsconfig.web.json")]);
}

export async function checkTests(name, args, env) {
  const reports = mkdtempSync(join(tmpdir(), "solvaria-test-"));
  const file = join(reports, "jest.json");
  const fine = await check(name, npx("jest", "--json", `--outputFile=${file}`, ...args), {
    env,
    count: {
      file,
      read: (result) => ({
        passed: result.numPassedTests,
        failed: result.numFailedTests + result.numRuntimeErrorTestSuites,
      }),
    },
  });
  rmSync(reports, { recursive: true, force: true });
  return fine;
}

export function finish() {
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exit(total.failed ? 1 : 0);
}
