import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { swipe } from "~/testing/swipe";
import { Carousel } from "./Carousel";

const onSelect = vi.fn();

async function show(props: { isEndless?: boolean; interval?: number }, names = ["Rice", "Milk"]) {
  onSelect.mockClear();
  const screen = await render(
    <div style={{ width: 300 }}>
      <Carousel label="Offers" onSelect={onSelect} {...props}>
        {names.map(name => (
          <p key={name} style={{ height: 100 }}>
            {name}
          </p>
        ))}
      </Carousel>
    </div>,
  );
  const region = screen.getByRole("region", { name: "Offers" }).element();
  return { ...screen, swipeOn: () => swipe(region, -200) };
}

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

test("slides on by itself, and from the last slide back to the first", async () => {
  await show({ interval: 100 });
  await expect.poll(() => onSelect.mock.calls.slice(0, 3)).toEqual([[1], [0], [1]]);
});
