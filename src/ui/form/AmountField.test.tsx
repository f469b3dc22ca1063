/*
 * Checks that clearing the field by its button doesn't take the focus away, not even for a moment.
 */
import { useState } from "react";
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { AmountField } from "./AmountField";

/**
 * Holds the amount, which the field only shows and reports.
 */
function Points() {
  const [points, setPoints] = useState(0);
  return <AmountField amount={points} onChange={setPoints} label="Points" hint="None" />;
}

test("a field that is emptied keeps the focus, and with it the phone's keyboard", async () => {
  await render(<Points />);
  const field = page.getByLabelText("Points");
  await field.click();
  await userEvent.keyboard("1200");
  // A blur with a new focus right after it would pass the check for focus, so blurs are counted.
  const onBlur = vi.fn();
  field.element().addEventListener("blur", onBlur);
  await page.getByRole("button", { name: "delete" }).click();
  await expect.element(field).toHaveValue("");
  await expect.element(field).toHaveFocus();
  expect(onBlur).not.toHaveBeenCalled();
});
