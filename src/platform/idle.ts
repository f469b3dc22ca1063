/** Resolves when the phone has nothing to draw or to answer. Safari can't tell: there it is soon. */
export function whenIdle(): Promise<void> {
  return new Promise(resolve => {
    if ("requestIdleCallback" in globalThis) requestIdleCallback(() => resolve(), { timeout: 1000 });
    else setTimeout(resolve, 1);
  });
}
