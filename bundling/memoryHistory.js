import { createMemoryHistory as create } from "expo-router/build/fork/createMemoryHistory";

const PATIENCE_MS = 5000;

/**
 * The router waits a tenth of a second for the browser to go back. On an old phone that takes longer, and the router
 * would take it for the learner's own way back and begin every screen anew.
 */
export function createMemoryHistory() {
  const history = create();
  const { go } = history;
  history.go = (steps) => {
    const { setTimeout } = window;
    // Its own patience is a number in the middle of its code.
    window.setTimeout = (giveUp) => setTimeout(giveUp, PATIENCE_MS);
    try {
      return go(steps);
    } finally {
      window.setTimeout = setTimeout;
    }
  };
  return history;
}
