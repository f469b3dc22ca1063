/*
 * Opens the same field at the upper and at the lower edge of the window, where the list has room
 * on one side only, and checks that each option can really be hit there.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { DropDown } from "./DropDown";
import "~/style/global.css";

test("the list lies in sight and on top, wherever the field stands", async () => {
  const choices = ["male", "female", "other"].map(value => ({ value, label: value }));
  const onChange = vi.fn();
  const field = <DropDown label="Gender" hint="Choose" choices={choices} value="male" onChange={onChange} />;
  await render(
    <div
      style={{
        position: "fixed",
        inset: 0,
        display: "grid",
        alignContent: "space-between",
        overflow: "auto",
      }}
    >
      {field}
      {field}
    </div>,
  );
  for (const i of [0, 1]) {
    await page.getByRole("combobox", { name: "Gender" }).nth(i).click();
    for (const { value } of choices) {
      // The name must match exactly, as "male" is also part of "female".
      const { left, top } = page
        .getByRole("option", { name: value, exact: true })
        .element()
        .getBoundingClientRect();
      // Gives the topmost element at that point, or null outside the window, so a covered or cut
      // off option fails.
      expect(document.elementFromPoint(left + 20, top + 20)?.textContent).toBe(value);
    }
    await page.getByRole("option", { name: "female" }).click();
    // Both fields share the mock: one call after the first, two after the second.
    expect(onChange).toHaveBeenCalledTimes(i + 1);
    await expect.element(page.getByRole("listbox")).not.toBeInTheDocument();
  }
  expect(onChange).toHaveBeenLastCalledWith("female");
});
