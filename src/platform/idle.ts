/** Safari can't tell when it is idle: what waits for that runs there in its turn. */
window.requestIdleCallback ??= callback =>
  window.setTimeout(callback, 1, { didTimeout: true, timeRemaining: () => 0 });
