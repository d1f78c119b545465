import { shuffleBy } from "@/engines/exercises/shuffle";

/** The same list and seed always give the same order. */
export function seededShuffle<T>(list: readonly T[], seed: number): T[] {
  let state = seed >>> 0 || 1;
  return shuffleBy(list, () => {
    state = (state + 1831565813) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  });
}
