import { buildWeb, findChromium, installPackages, npx, run } from "./project.mjs";

installPackages();
buildWeb();
for (const part of ["start", "community"]) run(npx("tsx", `bench/${part}.ts`), { CHROMIUM: findChromium() });
