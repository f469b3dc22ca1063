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
