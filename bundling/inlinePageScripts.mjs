import { readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";

/** Writes the scripts that run before the app's code (`public/page/`) into the page itself. */
export function inlinePageScripts(folder) {
  const page = join(folder, "index.html");
  const html = readFileSync(page, "utf8").replace(
    /<script src="(\/page\/[^"]+)"><\/script>/g,
    (_, address) => `<script>${readFileSync(join(folder, address), "utf8")}</script>`,
  );
  writeFileSync(page, html);
  rmSync(join(folder, "page"), { recursive: true });
}
