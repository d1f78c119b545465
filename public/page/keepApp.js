// The app's files stay on the device, for the bus (bundling/serviceWorker.js). First comes what the learner waits for.
addEventListener("load", () =>
  setTimeout(() => navigator.serviceWorker?.register("/service-worker.js").catch(() => {}), 5000),
);
// On a nearly full phone Chrome empties what a page has kept, unless it has asked. Firefox would ask the learner.
if (navigator.userAgentData) navigator.storage?.persist().catch(() => {});
