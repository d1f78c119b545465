import { buildWeb, installPackages, keepRunning, npx, say } from "./project.mjs";

installPackages();
buildWeb();
say("Starting the embedded cloud…");
keepRunning(npx("tsx", "local-cloud/main.ts"));
