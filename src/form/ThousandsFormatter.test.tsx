/*
 * Drives a controlled input in a browser, where the formatter rewrites both the element's text and
 * its caret on each change.
 */
import { useState } from "react";
import { expect, test } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { ThousandsFormatter } from "./ThousandsFormatter";

function Amount() {
  const [amount, setAmount] = useState("");
  return (
    <input
      aria-label="Amount"
      value={amount}
      onChange={event => setAmount(ThousandsFormatter.formatEditUpdate(event.target))}
    />
  );
}

test("digits can be typed, put between others and taken away", async () => {
  const screen = await render(<Amount />);
  const input = screen.getByLabelText("Amount");
  await input.click();
  await userEvent.keyboard("12345x67");
  await expect.element(input).toHaveValue("1,234,567");

  await userEvent.keyboard("{ArrowLeft}{ArrowLeft}{ArrowLeft}89");
  await expect.element(input).toHaveValue("123,489,567");

  // The caret stands before the comma, 123,489|,567, so each Backspace takes a digit: 9, 8 and 4
  // go, and 0 makes 1230567.
  await userEvent.keyboard("{Backspace}{Backspace}{Backspace}0");
  await expect.element(input).toHaveValue("1,230,567");
});
