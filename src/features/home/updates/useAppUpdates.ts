import { useEffect, useState } from "react";
import { AppState } from "react-native";

import type { AppUpdates, UpdateOptions, UpdateState } from "./types";
import type { Updater } from "./updater";

export function useAppUpdates({
  auto = true,
  checkDelayMs = 45000,
  autoDownload = false,
}: UpdateOptions = {}): AppUpdates {
  const [state, setState] = useState<UpdateState>({ status: "idle" });

  const [updater] = useState((): Updater => {
    let created: Promise<Updater> | undefined;
    // Not needed before the first check, and it brings the document store along.
    const get = () => (created ??= import("./updater").then((module) => module.createUpdater(setState, autoDownload)));
    return {
      checkForUpdates: async () => (await get()).checkForUpdates(),
      downloadUpdate: async () => (await get()).downloadUpdate(),
      installDownloadedUpdate: async () => (await get()).installDownloadedUpdate(),
      returnToForeground: async () => (await get()).returnToForeground(),
    };
  });

  useEffect(() => {
    if (!auto) return;
    const timer = setTimeout(() => void updater.checkForUpdates(), checkDelayMs);
    return () => clearTimeout(timer);
  }, [auto, checkDelayMs, updater]);

  useEffect(() => {
    const subscription = AppState.addEventListener("change", (appState) => {
      if (appState === "active") void updater.returnToForeground();
    });
    return () => subscription.remove();
  }, [updater]);

  return { state, ...updater };
}
