/*
 * Drives the carousel in a real browser, in a place 300 pixels wide, by swipes, by its own timer
 * and by touch events. All tests share the mock `onSelect`, so `show` clears it before it renders.
 * What is checked is the order of the reported indexes and which slide is in sight.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { wait } from "~/core/wait";
import { swipe } from "~/testing/swipe";
import { withMotion } from "~/testing/withMotion";
import { Carousel } from "./Carousel";

const onSelect = vi.fn();

const offers = (names: string[], props = {}) => (
  <div style={{ width: 300 }}>
    <Carousel label="Offers" onSelect={onSelect} {...props}>
      {names.map(name => (
        <p key={name} style={{ height: 100 }}>
          {name}
        </p>
      ))}
    </Carousel>
  </div>
);

async function show(props: { isEndless?: boolean; interval?: number }, names = ["Rice", "Milk"]) {
  onSelect.mockClear();
  const screen = await render(offers(names, props));
  const region = screen.getByRole("region", { name: "Offers" }).element();
  return { ...screen, region, swipeOn: () => swipe(region, -200) };
}

// Both start at "Rice", index 0. The second swipe leads from 1 to 0 when endless; otherwise it
// stays at "Milk" and reports nothing more.
test.each([
  [true, [[1], [0]], "Rice"],
  [false, [[1]], "Milk"],
])("a swipe past the last slide, endless: %s", async (isEndless, selected, seen) => {
  const { swipeOn, getByText } = await show({ isEndless });
  await swipeOn();
  await expect.element(getByText("Milk")).toBeInViewport({ ratio: 0.9 });
  await swipeOn();
  await expect.element(getByText(seen)).toBeInViewport({ ratio: 0.9 });
  expect(onSelect.mock.calls).toEqual(selected);
});

// The carousel sets no timer under reduced motion, so the tests with an interval would wait in
// vain. The hook holds for the tests above it too.
beforeEach(withMotion);

test("shows the last slide where there are fewer than before", async () => {
  const { swipeOn, getByText, rerender } = await show({}, ["Rice", "Milk", "Eggs", "Beer"]);
  for (const name of ["Milk", "Eggs", "Beer"]) {
    await swipeOn();
    await expect.element(getByText(name)).toBeInViewport({ ratio: 0.9 });
  }
  // The selected index is still 3, which is limited to `min(3, 2 - 1)`, so "Milk" at index 1
  // shows.
  await rerender(offers(["Rice", "Milk"]));
  await expect.element(getByText("Milk")).toBeInViewport({ ratio: 0.9 });
  await expect.poll(() => getByText("Milk").element().closest("[inert]")).toBeNull();
});

test("slides on by itself, and from the last slide back to the first", async () => {
  await show({ interval: 100 });
  // The timer goes on while this polls, so later calls are cut off: with two slides the first
  // three are 1, 0 and 1.
  await expect.poll(() => onSelect.mock.calls.slice(0, 3)).toEqual([[1], [0], [1]]);
});

test.each([
  [
    "while a finger holds it",
    (region: Element) => touch(region, "touchstart"),
    (region: Element) => touch(region, "touchend"),
  ],
  ["on a covered page", cover, uncover],
])("doesn't slide on by itself %s", async (_, stop, goOn) => {
  const { region } = await show({ interval: 100 });
  stop(region);
  // A slide may have come between rendering and `stop`, so the count begins only here. The wait
  // then spans several intervals of 100 ms.
  onSelect.mockClear();
  await wait(500);
  expect(onSelect).not.toHaveBeenCalled();
  goOn(region);
  await expect.poll(() => onSelect.mock.calls.length).toBeGreaterThan(0);
});

/**
 * The carousel takes itself as held while `touches` isn't empty, so the end carries an empty list.
 * The events must bubble to reach React's listener at the root.
 */
function touch(target: Element, type: "touchstart" | "touchend") {
  const touches = type === "touchstart" ? [new Touch({ identifier: 1, target })] : [];
  target.dispatchEvent(new TouchEvent(type, { touches, bubbles: true }));
}

function cover(region: Element) {
  region.parentElement?.style.setProperty("visibility", "hidden");
}

function uncover(region: Element) {
  region.parentElement?.style.removeProperty("visibility");
}
