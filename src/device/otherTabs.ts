import { Platform } from "react-native";

/** A tab that slept hears of every letter at once. */
const DEBOUNCE_MS = 300;

/** Calls back when another tab of the browser has changed what the device store holds under `key`. Returns the way to stop. */
export function onChangedElsewhere(key: string, listener: () => void): () => void {
  if (Platform.OS !== "web") return () => {};
  let timer: ReturnType<typeof setTimeout>;
  const hear = (change: StorageEvent) => {
    if (change.key !== key) return;
    clearTimeout(timer);
    timer = setTimeout(listener, DEBOUNCE_MS);
  };
  window.addEventListener("storage", hear);
  return () => {
    clearTimeout(timer);
    window.removeEventListener("storage", hear);
  };
}
