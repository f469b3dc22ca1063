import { flushSync } from "react-dom";

const waiting: (() => void)[] = [];

/**
 * Draws something between two frames, one thing after each frame, the latest first. Returns how to give it up.
 */
export function whenIdle(draw: () => void): () => void {
  waiting.push(draw);
  if (waiting.length === 1) requestTurn();
  return () => {
    const place = waiting.indexOf(draw);
    if (place >= 0) waiting.splice(place, 1);
  };
}

function requestTurn() {
  requestIdleCallback(
    () => {
      const draw = waiting.pop();
      if (draw) flushSync(draw);
      if (waiting.length > 0) requestTurn();
    },
    { timeout: 500 },
  );
}
