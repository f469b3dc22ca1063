import { oncePerRun } from "./read";

/** The same, but not while it is still under way: a second tap adds nothing, whatever the first one is waiting for. */
export function oneAtATime<A extends unknown[]>(
  act: (...args: A) => Promise<void>,
): (...args: A) => Promise<void> {
  const state = oncePerRun(() => ({ isRunning: false }));
  return async (...args) => {
    const now = state();
    if (now.isRunning) return;
    now.isRunning = true;
    try {
      await act(...args);
    } finally {
      now.isRunning = false;
    }
  };
}
