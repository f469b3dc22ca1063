/*
 * Measures texts in a real browser, as the fitting rests on `scrollWidth` and `clientWidth`. Each
 * place sets its own width and a size of 20 pixels, from which the text shrinks, changes to its
 * short form or breaks into lines.
 */
import { expect, test } from "vitest";
import { render } from "vitest-browser-react";
import { FittedText } from "./FittedText";

test.each([
  ["Thông báo", 80, true],
  ["Thông báo", 120, false],
])("%s fits into %i pixels", async (text, width, isSmaller) => {
  const screen = await render(
    <div style={{ width, fontSize: 20 }}>
      <FittedText>{text}</FittedText>
    </div>,
  );
  const element = screen.getByText(text).element();
  // Both widths are rounded to whole pixels, hence the one pixel of tolerance, which `shrink`
  // grants as well.
  expect(element.scrollWidth).toBeLessThanOrEqual(element.clientWidth + 1);
  expect(Number.parseFloat(getComputedStyle(element).fontSize) < 20).toBe(isSmaller);
});

test("a text stays large enough to read", async () => {
  const screen = await render(
    <div style={{ width: 60, fontSize: 20 }}>
      <FittedText>Thông báo của tôi</FittedText>
    </div>,
  );
  const element = screen.getByText("Thông báo của tôi").element();
  // The least share is 11 / 20, so the size stops at 55 %, and the text breaks into lines to fit.
  expect(Number.parseFloat(getComputedStyle(element).fontSize)).toBeCloseTo(11);
  expect(element.scrollWidth).toBeLessThanOrEqual(element.clientWidth + 1);
});

test("a shorter text takes the place of one that would get much smaller", async () => {
  const page = (width: number) => (
    <div style={{ width, fontSize: 20 }}>
      <FittedText short="Tìm sản phẩm">Quý khách muốn tìm gì?</FittedText>
    </div>
  );
  const screen = await render(page(150));
  const element = screen.getByText("Tìm sản phẩm").element();
  expect(getComputedStyle(element).fontSize).toBe("20px");
  await screen.rerender(page(300));
  // The new width alone doesn't measure again: the text keeps its key and its ref. The listener
  // for `resize` does, and puts the full text back before it measures.
  dispatchEvent(new Event("resize"));
  await expect.element(screen.getByText("Quý khách muốn tìm gì?")).toBeVisible();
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
  // The smallest share in the bar counts for both, so "Home" shrinks along with "Notifications".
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
  // While hidden, the text has no width and waits for a `ResizeObserver`, which reports only after
  // the page is laid out.
  await expect.poll(() => element.scrollWidth <= element.clientWidth + 1).toBe(true);
  // A text shrunk to almost nothing would fit too, so the size needs a lower bound.
  expect(Number.parseFloat(getComputedStyle(element).fontSize)).toBeGreaterThan(4);
});
