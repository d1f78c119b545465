import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join, relative, sep } from "node:path";

/** A learner may pay for every megabyte: films come when they are watched. */
const FILM = /\.(mp4|webm)$/;

/** Puts the worker that keeps the app on the device into the build, with the list of its files. */
export function keepOffline(folder) {
  const files = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => `/${relative(folder, join(entry.parentPath ?? entry.path, entry.name)).replaceAll(sep, "/")}`)
    .filter((file) => /^\/(_expo|assets)\//.test(file) && !FILM.test(file))
    .sort();
  const page = readFileSync(join(folder, "index.html"), "utf8");
  const code = readFileSync(new URL("./serviceWorker.js", import.meta.url), "utf8");
  writeFileSync(join(folder, "service-worker.js"), `const BUILD = ${JSON.stringify({ page, files })};\n${code}`);
}
