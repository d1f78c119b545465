import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

/** Leaves the code that screens share where it is in the page, but unread: bundling/asyncRequire.js fetches it. */
export function loadSharedCodeLate(folder) {
  const page = join(folder, "index.html");
  const html = readFileSync(page, "utf8");
  writeFileSync(page, html.replace(/<script (src="[^"]*\/__common-[^"]*") defer>/, '<script data-shared-code type="text/plain" $1>'));
}
