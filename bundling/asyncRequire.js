/*
 * Every `import()` of the app comes through here. The bundler puts all code that two screens share into one
 * file and would load it at the start; in a browser it waits instead until the first screen behind the home menu
 * needs it. The build marks its place in the page (scripts/lateSharedCode.mjs).
 */
const load = require("expo/src/async-require/asyncRequireModule");

const place = globalThis.document?.querySelector("script[data-shared-code]");
let arrival = place ? undefined : Promise.resolve();
let arrived = !place;

function fetchSharedCode() {
  arrival ??= new Promise((resolve, reject) => {
    const script = document.createElement("script");
    script.src = place.src;
    script.onload = () => {
      arrived = true;
      resolve();
    };
    script.onerror = () => {
      arrival = undefined;
      script.remove();
      reject(new Error("The code of the screens could not be loaded"));
    };
    document.head.append(script);
  });
  return arrival;
}

// Once the menu stands, so that the first tap does not wait for it.
if (place) addEventListener("load", () => setTimeout(() => fetchSharedCode().catch(() => {}), 3000));

/** Whether a module came with the start; then so did all that it needs. */
function isHere(id) {
  try {
    require.importAll(id);
    return true;
  } catch {
    return false;
  }
}

function asyncRequire(id, paths, name) {
  if (arrived || isHere(id)) return load(id, paths, name);
  const result = fetchSharedCode().then(() => load(id, paths, name));
  // Where the original keeps what it has, or waits for.
  result._result = result;
  return result;
}

asyncRequire.unstable_importMaybeSync = (id, paths) =>
  arrived || isHere(id) ? load.unstable_importMaybeSync(id, paths) : asyncRequire(id, paths);

asyncRequire.prefetch = (id, paths, name) => {
  if (!isHere(id)) fetchSharedCode().then(() => load.prefetch(id, paths, name), () => {});
};

module.exports = Object.assign(asyncRequire, { ...load, ...asyncRequire });

/** Never called: it makes the home menu a part of the start. */
module.exports.start = () => [
  require("../app/_layout"),
  require("../app/(tabs)/_layout"),
  require("../app/(tabs)/index"),
];
