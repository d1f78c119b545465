/*
 * Every `import()` of the app comes through here. In a browser it first fetches the code that the module shares
 * with other screens; the page lists which pieces that are (scripts/splitSharedCode.mjs).
 */
const load = require("expo/src/async-require/asyncRequireModule");

const list = globalThis.document?.getElementById("shared-code")?.textContent;
const { files, needs } = list ? JSON.parse(list) : { files: [], needs: {} };
const arrivals = new Map();
const arrived = new Set();

function fetchPiece(piece) {
  if (!arrivals.has(piece)) {
    const arrival = new Promise((resolve, reject) => {
      const script = document.createElement("script");
      script.src = files[piece];
      script.onload = () => {
        arrived.add(piece);
        resolve();
      };
      script.onerror = () => {
        arrivals.delete(piece);
        script.remove();
        reject(new Error("The code of the screen could not be loaded"));
      };
      document.head.append(script);
    });
    arrivals.set(piece, arrival);
  }
  return arrivals.get(piece);
}

// What nearly every screen needs, once the menu stands, so that the first tap does not wait for it.
if (files.length) addEventListener("load", () => setTimeout(() => fetchPiece(0).catch(() => {}), 3000));

/** The module at once when all its code is here, else a promise. */
function importMaybeSync(id, paths) {
  const missing = (needs[id] ?? []).filter((piece) => !arrived.has(piece));
  if (!missing.length) return load.unstable_importMaybeSync(id, paths);
  load.prefetch(id, paths);
  return Promise.all(missing.map(fetchPiece)).then(() => load.unstable_importMaybeSync(id, paths));
}

function asyncRequire(id, paths) {
  const result = importMaybeSync(id, paths);
  // The original, too, hands out what it has at once beside the promise.
  return Object.assign(Promise.resolve(result), { _result: result });
}

function prefetch(id, paths) {
  (needs[id] ?? []).forEach((piece) => fetchPiece(piece).catch(() => {}));
  load.prefetch(id, paths);
}

module.exports = Object.assign(asyncRequire, load, { unstable_importMaybeSync: importMaybeSync, prefetch });

/** Never called: it makes the home menu a part of the start. */
module.exports.start = () => [
  require("../app/_layout"),
  require("../app/(tabs)/_layout"),
  require("../app/(tabs)/index"),
];
