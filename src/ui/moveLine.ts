import type { MoveLine } from "./moveLine.types";

export const moveLine: MoveLine = (scroller, offset, { end, step, periodMs }) => {
  const timer = setInterval(() => {
    const next = offset.current + step;
    offset.current = next < end ? next : 0;
    scroller.scrollTo({ x: offset.current, animated: false });
  }, periodMs);
  return () => clearInterval(timer);
};
