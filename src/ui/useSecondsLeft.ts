import { useEffect, useReducer } from "react";

const SECOND = 1000;
/** A timer runs a little late. What is left then still counts as the whole second. */
const DELAY = 50;

/** The whole seconds until a moment, in milliseconds since 1970, counted down to 0 while the component is there. */
export function useSecondsLeft(end: number): number {
  const [, redraw] = useReducer(count => count + 1, 0);
  const seconds = Math.max(0, Math.floor((end - Date.now() + DELAY) / SECOND));
  useEffect(() => {
    if (seconds === 0 || seconds === Infinity) return;
    const timer = setTimeout(redraw, (end - Date.now()) % SECOND || SECOND);
    return () => clearTimeout(timer);
  });
  return seconds;
}
