import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { FormControl } from "~/form/FormControl";
import { DropDown } from "./DropDown";
import "~/style/global.css";

test("the list lies in sight and on top, wherever the field stands", async () => {
  const choices = ["male", "female", "other"].map(value => ({ value, label: value }));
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
  for (const control of controls) {
    await page.getByRole("combobox", { name: control.name }).click();
    for (const { value } of choices) {
      const { left, top } = page
        .getByRole("option", { name: value, exact: true })
        .element()
        .getBoundingClientRect();
      expect(document.elementFromPoint(left + 20, top + 20)?.textContent).toBe(value);
    }
    await page.getByRole("option", { name: "female" }).click();
    expect(control.value).toBe("female");
    await expect.element(page.getByRole("listbox")).not.toBeInTheDocument();
  }
});
