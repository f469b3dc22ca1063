import { useEffect, useReducer } from "react";

const SECOND = 1000;
/** A timer runs a little late. What is left then still counts as the whole second. */
const DELAY = 50;

/**
 * The whole seconds until a moment, in milliseconds since 1970, counted down to 0 while the component is there. Where
 * more than the longest wait are left, the phone's clock was set back, and the wait is over.
 */
export function useSecondsLeft(end: number, longest = Infinity): number {
  const [, redraw] = useReducer(count => count + 1, 0);
  const left = Math.floor((end - Date.now() + DELAY) / SECOND);
  const seconds = left > longest ? 0 : Math.max(0, left);
  useEffect(() => {
    if (seconds === 0 || seconds === Infinity) return;
    const timer = setTimeout(redraw, (end - Date.now()) % SECOND || SECOND);
    return () => clearTimeout(timer);
  });
  return seconds;
}
