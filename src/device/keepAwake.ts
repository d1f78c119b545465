import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import { useIsFocused } from "expo-router";
import { useEffect, useId } from "react";
import { AppState } from "react-native";

/** Keeps the screen lit while its page is in front: a phone that goes dark has left the app. */
export function useKeepAwake(needed = true) {
  const tag = useId();
  const inFront = useIsFocused();
  useEffect(() => {
    if (!needed || !inFront) return;
    const light = () => activateKeepAwakeAsync(tag).catch(() => {});
    let lit = light();
    // A browser forgets it as soon as she looks at something else.
    const watch = AppState.addEventListener("change", (state) => {
      if (state === "active") lit = light();
    });
    return () => {
      watch.remove();
      void lit.then(() => deactivateKeepAwake(tag)).catch(() => {});
    };
  }, [needed, inFront, tag]);
}
