/** A run through texts read aloud, with the latest score stored for each. */
export type ReadingRun = {
  place: number;
  scores: number[];
  lastPercent: number | null;
  /** The last text is stored: the outcome is settled. */
  finished: boolean;
};

export const startRun = (texts: string[], place = 0): ReadingRun => ({
  place,
  scores: texts.map(() => 0),
  lastPercent: null,
  finished: false,
});

/** The latest result of the text shown counts, not the best. */
export const hearResult = (run: ReadingRun, percent: number): ReadingRun => ({
  ...run,
  lastPercent: Math.round(percent),
});

/** Stores the score of the text shown. Without a fresh result the stored one stays. Stays on the last text. */
export function storeReading({ place, scores, lastPercent }: ReadingRun): ReadingRun {
  const stored = scores.map((score, index) => (index === place ? (lastPercent ?? score) : score));
  const last = scores.length - 1;
  return { place: Math.min(place + 1, last), scores: stored, lastPercent: null, finished: place === last };
}

export const previousText = (run: ReadingRun): ReadingRun =>
  run.place === 0 ? run : { ...run, place: run.place - 1, lastPercent: null };

export const countPassed = (run: ReadingRun, threshold: number) =>
  run.scores.filter((score) => score >= threshold).length;
