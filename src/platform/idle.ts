/** Resolves when the phone has nothing to draw or to answer. Safari can't tell: there it is soon. */
export function whenIdle(): Promise<void> {
  return new Promise(resolve => {
    if ("requestIdleCallback" in globalThis) requestIdleCallback(() => resolve(), { timeout: 1000 });
    else setTimeout(resolve, 1);
  });
}

/** Resolves when what has been drawn is on the screen. */
export function whenPainted(): Promise<void> {
  // The task after a frame's callbacks runs when the frame is painted.
  return new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));
}

/**
 * Runs a task as soon as the next frame can wait so many milliseconds, or after a tenth of a second at the latest.
 * Returns how to give that up. Safari can't tell how long it can wait: there the task runs in the next frame.
 */
export function inSpareTime(milliseconds: number, task: () => void): () => void {
  if (!("requestIdleCallback" in globalThis)) {
    const frame = requestAnimationFrame(task);
    return () => cancelAnimationFrame(frame);
  }
  const latest = performance.now() + 100;
  const look = (time: IdleDeadline) => {
    if (time.timeRemaining() >= milliseconds || performance.now() >= latest) task();
    else request = requestIdleCallback(look, { timeout: 100 });
  };
  let request = requestIdleCallback(look, { timeout: 100 });
  return () => cancelIdleCallback(request);
}
