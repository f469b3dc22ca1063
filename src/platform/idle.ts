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
