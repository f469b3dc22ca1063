/*
 * Tries the drop-down in a browser, by pointer and by keys, and reads the result from the control.
 * The global styles are loaded, since the first test measures what can really be seen.
 */
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { FormControl } from "~/form/FormControl";
import { DropDown } from "./DropDown";
import "~/style/global.css";

const choices = ["male", "female", "other"].map(value => ({ value, label: value }));

test("the list lies in sight and on top, wherever the field stands", async () => {
  const controls = ["first", "last"].map(name => new FormControl(name, { initialValue: "male" }));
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
      {controls.map(control => (
        <DropDown key={control.name} control={control} label={control.name} hint="Choose" choices={choices} />
      ))}
    </div>,
  );
  // One field stands at the top edge and one at the bottom, so the list has to find room either
  // way.
  for (const control of controls) {
    await page.getByRole("combobox", { name: control.name }).click();
    for (const { value } of choices) {
      const { left, top } = page
        .getByRole("option", { name: value, exact: true })
        .element()
        .getBoundingClientRect();
      // The element found at a point is the topmost one there, so a row that is covered or out of
      // sight fails.
      expect(document.elementFromPoint(left + 20, top + 20)?.textContent).toBe(value);
    }
    await page.getByRole("option", { name: "female" }).click();
    expect(control.value).toBe("female");
    await expect.element(page.getByRole("listbox")).not.toBeInTheDocument();
  }
});

test("arrows move in the open list", async () => {
  const control = new FormControl("gender");
  await render(<DropDown control={control} label="Gender" hint="Choose" choices={choices} />);
  const field = page.getByRole("combobox");
  field.element().focus();
  // The arrow does nothing yet, as the list is closed; Enter opens it.
  await userEvent.keyboard("{ArrowDown}{Enter}");
  await expect.element(field).toHaveAttribute("aria-expanded", "true");
  // From the field, the downs reach rows 0, 1 and 2, and the fourth finds no row; up then leads
  // back to row 1, which is female.
  await userEvent.keyboard("{ArrowDown}{ArrowDown}{ArrowDown}{ArrowDown}{ArrowUp}{Enter}");
  expect(control.value).toBe("female");
  await expect.element(field).toHaveFocus();
});
