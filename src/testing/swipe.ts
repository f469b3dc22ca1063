import { expect } from "vitest";
import { cdp } from "vitest/browser";

const STEPS = 10;

/** Moves a finger over the middle of an element, by as many pixels to the right, and lets go. */
export async function swipe(element: Element, distance: number): Promise<void> {
  // A page that has just opened doesn't take a touch yet.
  await expect.poll(() => element.contains(hitBy(element))).toBe(true);
  const { left, top, width, height } = element.getBoundingClientRect();
  const frame = window.frameElement?.getBoundingClientRect() ?? document.body.getBoundingClientRect();
  // The runner may show the page smaller than it is.
  const scale = frame.width / window.innerWidth;
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", step?: number) => {
    const x = left + width / 2 + distance * ((step ?? 0) / STEPS - 0.5);
    const point = { x: frame.left + x * scale, y: frame.top + (top + height / 2) * scale };
    return cdp().send("Input.dispatchTouchEvent", { type, touchPoints: step === undefined ? [] : [point] });
  };
  await touch("touchStart", 0);
  for (let step = 1; step <= STEPS; step++) await touch("touchMove", step);
  await touch("touchEnd");
}

/** What a finger on the middle of an element would touch. */
function hitBy(element: Element): Element | null {
  const { left, top, width, height } = element.getBoundingClientRect();
  return document.elementFromPoint(left + width / 2, top + height / 2);
}
