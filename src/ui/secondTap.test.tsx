/*
 * Runs guardSecondTap in a real browser and checks both of its defences against a second tap: the
 * shield it lays over the spot, and its own check of time and distance on clicks that pass the
 * shield by. The first two tests tap for real and ask elementFromPoint what lies on top. The last
 * one dispatches clicks with made-up times, so it need not wait for the pauses it measures.
 */
import { useState } from "react";
import { flushSync } from "react-dom";
import { afterAll, expect, test } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { navigator } from "./navigator/Navigator";
import { NavigatorView } from "./navigator/NavigatorView";
import { guardSecondTap } from "./secondTap";

// guardSecondTap runs here, while the module loads, and only the function it returns waits for
// afterAll. One guard thus serves all tests and remembers the last tap from one to the next.
afterAll(guardSecondTap());

interface Props {
  isStill?: boolean;
  isBack?: boolean;
  /** Which of them orders. */
  ordering?: number;
}

/** Buttons of which each one takes the place of the one before, or one that stays. */
function Buttons({ isStill = false, isBack = false, ordering }: Props) {
  // The count lives here and not in the button, so it survives when a new key makes React replace
  // the element.
  const [count, setCount] = useState(0);
  return (
    <button
      key={isStill ? 0 : count}
      type="button"
      data-back={isBack || undefined}
      data-orders={count === ordering || undefined}
      onClick={() => setCount(count + 1)}
    >
      {count}
    </button>
  );
}

test.each([
  { what: "a button that came in its place", props: {}, isReached: false },
  { what: "the same button", props: { isStill: true }, isReached: true },
  { what: "the next page's arrow", props: { isBack: true }, isReached: true },
])("the second tap of a double one meets $what: $isReached", async ({ props, isReached }) => {
  await render(<Buttons {...props} />);
  const { x, y } = page.getByRole("button").element().getBoundingClientRect();
  const isThere = () => document.elementFromPoint(x + 5, y + 5)?.matches("button");
  await page.getByRole("button").click({ position: { x: 5, y: 5 } });
  await expect.element(page.getByText("1")).toBeVisible();
  await new Promise(resolve => setTimeout(resolve, 100));
  // 100 ms is well within the 500 of a double tap, so the shield must lie on top unless the button
  // is one the second tap may reach.
  expect(isThere()).toBe(isReached);
  // A busy phone gives it to the button all the same.
  const tap = new MouseEvent("click", { bubbles: true, detail: 1, clientX: x + 5, clientY: y + 5 });
  // Dispatched straight at the button, the click skips hit testing and so the shield. The guard
  // ignores clicks whose detail is 0, hence the 1.
  page.getByRole("button").element().dispatchEvent(tap);
  await expect.element(page.getByRole("button")).toHaveTextContent(isReached ? "2" : "1");
  await expect.poll(isThere).toBe(true);
});

test("the second tap of a double one doesn't reach what lies below what the first has closed", async () => {
  void navigator.pushView(<Buttons />);
  await render(<NavigatorView />);
  const below = page.getByRole("button", { name: "0" }).element();
  const { x, y } = below.getBoundingClientRect();
  const isReached = () => document.elementFromPoint(x + 5, y + 5) === below;
  const close = () => navigator.pop();
  void navigator.open(
    <button type="button" aria-label="close" style={{ position: "fixed", inset: 0 }} onClick={close} />,
  );
  await page.getByRole("button", { name: "close" }).click({ position: { x: x + 5, y: y + 5 } });
  // Hit testing passes over inert elements. Only once nothing around the button is inert does a
  // miss below prove that the shield is there.
  await expect.poll(() => below.closest("[inert]")).toBeNull();
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(isReached()).toBe(false);
  await expect.poll(isReached).toBe(true);
});

// In the first row 300 is too soon after 0, 600 counts, and 1080 comes only 480 after that. In the
// second the waiting button orders, so 600 is too soon as well and 1080 is past 1000. In the third
// each refused tap restarts the wait: 1080 moves it on, and 2200 comes 1120 later.
test.each([
  { name: "any button", ordering: undefined, expected: [0, 600, 2200] },
  { name: "the way to a button that orders", ordering: 1, expected: [0, 1080, 2200] },
  { name: "a button that orders", ordering: 0, expected: [0, 2200] },
])("of the taps that go on after $name count those after $expected ms", async ({ ordering, expected }) => {
  await render(<Buttons ordering={ordering} />);
  const start = performance.now();
  const counted: number[] = [];
  for (const time of [0, 300, 600, 1080, 2200]) {
    const button = page.getByRole("button").element();
    const tap = new MouseEvent("click", { bubbles: true, detail: 1 });
    // An event's timeStamp is read-only, so an own property has to cover it.
    Object.defineProperty(tap, "timeStamp", { value: start + time });
    // Without flushSync the old button could still be in the document when the next line looks
    // whether the tap replaced it.
    flushSync(() => button.dispatchEvent(tap));
    if (!button.isConnected) counted.push(time);
  }
  expect(counted).toEqual(expected);
});
