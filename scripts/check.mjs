/* For the minutes between edits. The tests that read whole folders always run, as nothing names them as related. */
import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";

import { check, checkTests, checkTypes, finish } from "./checkRunner.mjs";
import { installPackages, npx, root } from "./project.mjs";

const git = (...args) => spawnSync("git", args, { cwd: root, encoding: "utf8" }).stdout.split("\n");
const files = [
  ...git("diff", "--name-only", "--relative", "HEAD"),
  ...git("ls-files", "--others", "--exclude-standard"),
];
const changed = files.filter((file) => /\.(tsx?|m?js)$/.test(file) && existsSync(`${root}/${file}`));

installPackages();
const READ_FOLDERS = ["src/content", "src/features/shell/addresses", "src/features/reference/dictionary"];
const checks = [checkTypes(), checkTests("Tests of the texts and addresses", READ_FOLDERS)];
if (files.some((file) => /\.rules$|^firestore\.indexes/.test(file))) {
  checks.push(checkTests("Tests of the rules", ["documentRules", "local-cloud/tests/client"]));
}
if (changed.length) {
  checks.push(
    check("Lint", npx("eslint", "--max-warnings", "0", ...changed)),
    check("Format", npx("prettier", "--check", ...changed)),
    checkTests("Tests of what changed", ["--findRelatedTests", "--passWithNoTests", ...changed]),
  );
}
await Promise.all(checks);
finish();
