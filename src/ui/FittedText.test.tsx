import { expect, test } from "vitest";
import { render } from "vitest-browser-react";
import { FittedText } from "./FittedText";

test.each([
  ["Thông báo của tôi", false, 1],
  ["Thông báo", true, 1],
  ["Thông báo", true, 0],
])("%s fits", async (text, wraps, isSmaller) => {
  const screen = await render(
    <div style={{ width: isSmaller ? 40 : 80, fontSize: 20 }}>
      <FittedText wraps={wraps}>{text}</FittedText>
    </div>,
  );
  const element = screen.getByText(text).element();
  expect(element.scrollWidth).toBeLessThanOrEqual(element.clientWidth + 1);
  expect(Number.parseFloat(getComputedStyle(element).fontSize) < 20).toBe(isSmaller === 1);
});

test("the labels of one bar keep one size", async () => {
  const screen = await render(
    <div data-one-size style={{ width: 60, fontSize: 20 }}>
      <FittedText>Home</FittedText>
      <FittedText>Notifications</FittedText>
    </div>,
  );
  const sizes = ["Home", "Notifications"].map(
    text => getComputedStyle(screen.getByText(text).element()).fontSize,
  );
  expect(sizes[0]).toBe(sizes[1]);
  expect(Number.parseFloat(sizes[0])).toBeLessThan(20);
});

test("a text fits once its page is drawn", async () => {
  const page = (hidden: boolean) => (
    <div hidden={hidden} style={{ width: 40, fontSize: 20 }}>
      <FittedText>Thông báo</FittedText>
    </div>
  );
  const screen = await render(page(true));
  await screen.rerender(page(false));
  const element = screen.getByText("Thông báo").element();
  await expect.poll(() => element.scrollWidth <= element.clientWidth + 1).toBe(true);
  expect(Number.parseFloat(getComputedStyle(element).fontSize)).toBeGreaterThan(4);
});
