import type { Tabs } from "expo-router";
import type { ComponentProps } from "react";

type RouterOverride = NonNullable<ComponentProps<typeof Tabs>["UNSTABLE_router"]>;

/**
 * Holds each of the school's screens, with its parameters, once in the history. Whoever opens one that lies beneath
 * goes back to it: opened once more, it would lead back to the screens that were left.
 */
export const withoutRepeats: RouterOverride = (original) => ({
  getStateForAction(state, action, options) {
    const replaces = action.type === "REPLACE" && (!action.target || action.target === state.key);
    // The router's own version of a replacement looks for the old screen at the wrong place.
    const next = original.getStateForAction(state, replaces ? { ...action, type: "JUMP_TO" } : action, options);
    const entered = next?.history?.at(-1);
    if (!next?.history || !entered) return next;

    const beneath = next.history.slice(0, -1);
    const opened = beneath.findIndex((entry) => identity(entry) === identity(entered));
    if (opened >= 0) return { ...next, history: [...beneath.slice(0, opened), entered] };
    const replaced = replaces && beneath.length === state.history.length;
    return replaced ? { ...next, history: [...beneath.slice(0, -1), entered] } : next;
  },
});

const identity = ({ key, params = {} }: { key: string; params?: object }) => JSON.stringify([key, params]);
