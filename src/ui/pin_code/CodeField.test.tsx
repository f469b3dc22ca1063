/*
 * Types and pastes into a CodeField in a real browser and compares the controller's text, the
 * drawn cells and the input's own value. `show` renders the field around the controller that setup
 * has just made, and two shared mocks record what the owner is told.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { CodeController } from "./CodeController";
import { CodeField } from "./CodeField";

let code: CodeController;
const onChanged = vi.fn();
const onCompleted = vi.fn();

async function show(props: { masked?: boolean; oneTimeCode?: boolean }) {
  const field = <CodeField controller={code} label="PIN" {...props} {...{ onChanged, onCompleted }} />;
  const screen = await render(field);
  // `cells` is a function so that each call reads the cells as they are then.
  return { ...screen, input: screen.getByLabelText("PIN"), cells: () => cellsOf(screen.container) };
}

const cellsOf = (container: Element) =>
  [...container.querySelectorAll<HTMLElement>("[data-cell]")].map(cell => cell.dataset.cell);

beforeEach(() => {
  code = new CodeController();
  // Empties the recorded calls only; an implementation given to a mock stays.
  vi.clearAllMocks();
});

test("a typed PIN reaches its owner and stands nowhere in the page", async () => {
  const { input, container, cells } = await show({ masked: true });
  await expect.element(input).toHaveFocus();

  await userEvent.keyboard("12x34");
  expect(code.text).toBe("1234");
  expect(cells()).toEqual(["hidden", "hidden", "hidden", "hidden", "empty", "empty"]);
  expect(onCompleted).not.toHaveBeenCalled();

  // Backspace leaves 123, then 956 completes the code. The 7 would be a seventh digit and is cut
  // off, so the text doesn't change and `onCompleted` runs once.
  await userEvent.keyboard("{Backspace}9567");
  expect(code.text).toBe("123956");
  expect(onCompleted.mock.calls).toEqual([["123956"]]);
  expect(container.textContent).toBe("");
  expect(container.innerHTML).not.toContain("123956");
  await expect.element(input).toHaveValue("••••••");
  await expect.element(input).toHaveAttribute("autocomplete", "off");
});

test("a pasted code fills the cells, whatever stands between its digits", async () => {
  const { input, container } = await show({ oneTimeCode: true });
  await input.fill("123 456");
  expect(onCompleted.mock.calls).toEqual([["123456"]]);
  expect(container.textContent).toBe("123456");
  await expect.element(input).toHaveAttribute("autocomplete", "one-time-code");
});

test("an owner that refuses a complete code at once gets an empty field", async () => {
  const { input, cells } = await show({ masked: true });
  onCompleted.mockImplementation(() => code.clear());
  await input.fill("111111");
  // Clearing inside `onCompleted` changes the text again, so the owner hears of the full code
  // first and then of the empty one.
  expect(onChanged.mock.calls).toEqual([["111111"], [""]]);
  await expect.element(input).toHaveValue("");
  expect(new Set(cells())).toEqual(new Set(["empty"]));
});

test("digits that are shown and masked again stay what they were", async () => {
  const { input, rerender } = await show({ masked: true });
  await userEvent.keyboard("123");
  await rerender(<CodeField controller={code} label="PIN" />);
  await expect.element(input).toHaveValue("123");
  await rerender(<CodeField controller={code} label="PIN" masked />);
  await expect.element(input).toHaveValue("•••");
  // The input now holds three dots and gets a 4; each dot is read as the digit at its place: 1, 2
  // and 3.
  await userEvent.keyboard("4");
  expect(code.text).toBe("1234");
});
