import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Carousel } from "./Carousel";

const onSelect = vi.fn();

async function show(props: { isEndless?: boolean; interval?: number }) {
  onSelect.mockClear();
  const screen = await render(
    <div style={{ width: 300 }}>
      <Carousel label="Offers" onSelect={onSelect} {...props}>
        {["Rice", "Milk"].map(name => (
          <p key={name} style={{ height: 100 }}>
            {name}
          </p>
        ))}
      </Carousel>
    </div>,
  );
  const frame = screen.getByRole("region", { name: "Offers" });
  const swipe = (from: number, to: number) =>
    userEvent.dragAndDrop(frame, frame, {
      sourcePosition: { x: from, y: 50 },
      targetPosition: { x: to, y: 50 },
      steps: 5,
    });
  return { ...screen, swipe };
}

test.each([
  [true, [[1], [0]], "Rice"],
  [false, [[1]], "Milk"],
])("a swipe past the last slide, endless: %s", async (isEndless, selected, seen) => {
  const { swipe, getByText } = await show({ isEndless });
  await swipe(250, 50);
  await expect.element(getByText("Milk")).toBeInViewport({ ratio: 0.9 });
  await swipe(250, 50);
  await expect.element(getByText(seen)).toBeInViewport({ ratio: 0.9 });
  expect(onSelect.mock.calls).toEqual(selected);
});

test("slides on by itself, and from the last slide back to the first", async () => {
  await show({ interval: 100 });
  await expect.poll(() => onSelect.mock.calls.slice(0, 3)).toEqual([[1], [0], [1]]);
});
