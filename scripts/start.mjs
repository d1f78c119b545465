import { buildWeb, installPackages, keepRunning, npx, say } from "./project.mjs";

installPackages();
buildWeb();
say("Arrancando la nube local…");
keepRunning(npx("tsx", "local-cloud/main.ts"));
