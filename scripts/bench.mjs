import { buildWeb, findChromium, installPackages, npx, run } from "./project.mjs";

installPackages();
buildWeb();
run(npx("tsx", "bench/measure.ts"), { CHROMIUM: findChromium() });
