/*
 * Plays a pinch on ZoomableImage with made-up touch events, then reads the picture's width and the
 * frame's scroll position. The frame is 300 by 400, the same shape as the picture, so the expected
 * numbers follow from the scale alone.
 */
import { expect, test } from "vitest";
import { render } from "vitest-browser-react";
import { ZoomableImage } from "./ZoomableImage";

/**
 * The namespace contains "http", so absoluteImageAddress returns this data URL unchanged.
 */
const PAGE = "data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' width='300' height='400'/>";

test("two fingers enlarge the picture around them, and never make it smaller than its place", async () => {
  const { getByRole } = await render(
    <div style={{ display: "flex", width: 300, height: 400 }}>
      <ZoomableImage image={PAGE} alt="Offers" />
    </div>,
  );
  const image = getByRole("img").element() as HTMLElement;
  const frame = image.parentElement as HTMLElement;
  const { left, top } = frame.getBoundingClientRect();
  /** Puts or moves two fingers, so far left and right of a point in the middle. */
  const hold = (type: "touchstart" | "touchmove", distance: number) => {
    const touches = [-distance, distance].map(
      (offset, identifier) =>
        new Touch({ identifier, target: image, clientX: left + 150 + offset, clientY: top + 200 }),
    );
    image.dispatchEvent(new TouchEvent(type, { touches, bubbles: true, cancelable: true }));
  };

  hold("touchstart", 40);
  hold("touchmove", 60);
  hold("touchmove", 80);
  // The gap between the fingers grew from 80 to 160, so the width doubles to 600. The middle point
  // moves from 150, 200 to 300, 400, and scrolling by the difference keeps it under the fingers.
  expect([image.offsetWidth, frame.scrollLeft, frame.scrollTop]).toEqual([600, 150, 200]);
  // A gap of 20 would be a quarter of the first one, 75 wide, but the width stops at 300.
  hold("touchmove", 10);
  expect([image.offsetWidth, frame.scrollLeft, frame.scrollTop]).toEqual([300, 0, 0]);
});
