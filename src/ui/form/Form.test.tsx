/*
 * Works whole forms in a browser: sending stops at a fault and leads to it, a second tap is
 * ignored until the first has run its course, and field, fault and button stay in sight when room
 * is short. The controls are made anew for each test, which can read or fix them while it uses the
 * page. The submit mock is shared, and the promise that it returns decides how long sending lasts.
 */
import { type CSSProperties, type ReactNode, useState } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { FormControl } from "~/form/FormControl";
import { BottomSheet } from "~/ui/BottomSheet";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { DropDown } from "./DropDown";
import { Form } from "./Form";
import { TextField } from "./TextField";
import "~/style/global.css";

const onSubmit = vi.fn();
const send = page.getByRole("button", { name: "Send" });

let phone: FormControl;
let city: FormControl;
let street: FormControl;

beforeEach(() => {
  // Also drops a return value set by an earlier test; a promise that is still pending would hold
  // up the next form.
  onSubmit.mockReset();
  phone = new FormControl("phone", { kind: "phone", isNeeded: true, missingKey: "no phone" });
  city = new FormControl("city", { isNeeded: true, missingKey: "no city" });
  street = new FormControl("street");
});

/**
 * A function, since the controls are replaced before each test and have to be read when it
 * renders.
 */
const fields = () => (
  <>
    <TextField control={phone} label="Phone" />
    <DropDown control={city} label="City" hint="Choose" choices={[{ value: "hue", label: "Huế" }]} />
    <TextField control={street} label="Street" note="Where you live" />
  </>
);
const form = (children: ReactNode) => (
  <Form button="Send" onSubmit={onSubmit}>
    {children}
  </Form>
);

test("a form is sent when nothing in it is wrong; until then it leads to the first fault", async () => {
  await render(form(fields()));
  // The needed fields are empty already, but their faults wait for the first attempt to send.
  expect(page.getByRole("alert").elements()).toHaveLength(0);
  await send.click();
  await expect.element(page.getByText("no phone")).toBeVisible();
  await expect.element(page.getByText("no city")).toBeVisible();
  const field = page.getByRole("textbox", { name: "Phone" });
  await expect.element(field).toHaveFocus();
  await expect.element(field).toHaveAccessibleDescription("no phone");
  await expect.element(field).toBeRequired();

  // Enter sends as the button does. The phone is filled by now, so the city is the first fault and
  // gets the focus.
  await userEvent.keyboard("912345678{Enter}");
  await expect.element(page.getByRole("combobox", { name: "City" })).toHaveFocus();
  await page.getByRole("combobox").click();
  await page.getByRole("option", { name: "Huế" }).click();
  expect(page.getByRole("alert").elements()).toHaveLength(0);
  expect(onSubmit).not.toHaveBeenCalled();

  await page.getByRole("textbox", { name: "Street" }).click();
  await userEvent.keyboard("{Enter}");
  expect(onSubmit).toHaveBeenCalledOnce();
  // The number was typed without its leading zero and is kept with it: 912345678 became
  // 0912345678.
  expect(phone.value).toBe("0912345678");
});

test("a second tap sends nothing while the first one is under way", async () => {
  let finish = () => {};
  const sending = new Promise<void>(resolve => {
    finish = resolve;
  });
  // Holds the first submit only; the one after it returns at once.
  onSubmit.mockReturnValueOnce(sending);
  await render(form(undefined));
  await send.dblClick();
  expect(onSubmit).toHaveBeenCalledOnce();
  finish();
  await sending;
  await send.click();
  expect(onSubmit).toHaveBeenCalledTimes(2);
});

test("a second tap sends nothing before what came of the first one shows", async () => {
  let answer = () => {};
  onSubmit.mockReturnValue(
    new Promise<void>(resolve => {
      answer = resolve;
    }),
  );
  function Request() {
    const [isSent, setSent] = useState(false);
    return isSent ? (
      <p>Sent</p>
    ) : (
      <Form button="Send" onSubmit={() => onSubmit().then(() => setSent(true))} />
    );
  }
  await render(<Request />);
  // Kept from before the answer, so that the later click goes straight to this element, without
  // the waiting that a locator does.
  const button = send.element() as HTMLElement;
  await send.click();
  answer();
  // Everything but React has heard of the answer.
  for (let i = 0; i < 20; i++) await Promise.resolve();
  button.click();
  await expect.element(page.getByText("Sent")).toBeVisible();
  expect(onSubmit).toHaveBeenCalledOnce();
});

test("a field that can't be changed takes nothing and stops nothing", async () => {
  // Neither control would pass if it could be changed: this one holds no phone number, and the
  // city is needed but empty.
  phone.setValue("none");
  phone.fix();
  city.fix();
  await render(form(fields()));
  await expect.element(page.getByRole("textbox", { name: "Phone" })).toBeDisabled();
  await expect.element(page.getByRole("combobox", { name: "City" })).toBeDisabled();
  await send.click();
  expect(onSubmit).toHaveBeenCalledOnce();
});

test.each(["page", "sheet"] as const)("on a %s the button stays in sight above the keyboard", async kind => {
  await page.viewport(390, 844);
  const many = Array.from({ length: 12 }, (_, i) => new FormControl(`${i}`));
  const long = form(
    many.map(control => <TextField key={control.name} control={control} label={control.name} />),
  );
  void navigator.pushView(kind === "page" ? long : <p>Below</p>);
  if (kind === "sheet") void navigator.open(<BottomSheet title="Sheet">{long}</BottomSheet>, { kind });
  await render(<NavigatorView />);
  const last = page.getByRole("textbox", { name: "11" });
  await expect.element(last).toBeVisible();

  // Leaves as little room as an open keyboard would: the height falls from 844 to 420.
  await page.viewport(390, 420);
  await last.click();
  await userEvent.keyboard("x");
  const [field, button] = [last, send].map(found => found.element().getBoundingClientRect());
  // The field has to end above the button, not behind it, and the button within the 420 pixels
  // that are left.
  expect(field.bottom).toBeLessThanOrEqual(button.top);
  expect(button.bottom).toBeLessThanOrEqual(420);
  await send.click();
  expect(onSubmit).toHaveBeenCalledOnce();
});

test("what is wrong reads above the button where that keeps off the phone's own ones", async () => {
  await page.viewport(390, 600);
  // So many reach down to the button, and the choice after them stands half behind it.
  const others = Array.from({ length: 7 }, (_, i) => (
    <TextField key={i} control={new FormControl(`${i}`)} label={`${i}`} />
  ));
  const choice = (
    <DropDown control={city} label="City" hint="Choose" choices={[{ value: "hue", label: "Huế" }]} />
  );
  // The wrapper has no box of its own; it only hands the variable down to the form.
  const bar = { "--under-bar": "48px", display: "contents" } as CSSProperties;
  void navigator.pushView(<div style={bar}>{form([others, choice, others])}</div>);
  await render(<NavigatorView />);
  // The city is the only needed control, so sending leads to it past the fields before it.
  await send.click();
  const [words, button] = [page.getByText("no city"), send].map(found =>
    found.element().getBoundingClientRect(),
  );
  expect(words.bottom).toBeLessThanOrEqual(button.top);
});
