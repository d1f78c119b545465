import type { MoveLine } from "./moveLine.types";

/** An animation that the browser runs beside the page's own work: an old phone keeps its time for the learner's taps. */
export const moveLine: MoveLine = (scroller, offset, { end, step, periodMs }) => {
  const window: HTMLElement = scroller.getScrollableNode();
  const line = window.firstElementChild as HTMLElement;
  const last = Math.min(end, Math.max(0, line.offsetWidth - window.clientWidth));
  const atLast = `translateX(${-last}px)`;
  const msPerPoint = periodMs / step;

  const motion = line.animate(
    [{ transform: "none" }, { transform: atLast, offset: last / end }, { transform: atLast }],
    { duration: end * msPerPoint, iterations: Infinity },
  );
  motion.currentTime = offset.current * msPerPoint;
  // A line that was dragged goes back to its course.
  const undoDrag = () => window.scrollTo({ left: 0 });
  window.addEventListener("scroll", undoDrag);

  return () => {
    offset.current = (Number(motion.currentTime) / msPerPoint) % end;
    motion.cancel();
    window.removeEventListener("scroll", undoDrag);
  };
};
