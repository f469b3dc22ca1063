/*
 * Runs the page for a new PIN with the real routes, but with a stub as the page that follows, so
 * that the props handed on can be checked. `beforeEach` opens the page and ticks both boxes, which
 * leaves the PIN as the only thing that holds the button back.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { routes } from "../routes";

const next = vi.fn(() => <p>next page</p>);

// Only this one route is overridden; it must come after the spread, or the real page would win.
navigator.install({ ...routes, "/setup_security_question": { page: async () => next } });

const field = page.getByRole("textbox", { name: "pin_code" });
const proceed = page.getByRole("button", { name: "continue" });

beforeEach(async () => {
  next.mockClear();
  void navigator.replaceAll("/setup_pin", { phoneNumber: "0909090909" });
  await render(<NavigatorView />);
  await page.getByRole("checkbox").first().click();
  await page.getByRole("checkbox").last().click();
});

// One PIN of equal digits, one that rises and one that falls. Each is refused without a press, and
// the field is emptied.
test.each(["777777", "012345", "987654"])("%s is too easy a PIN", async pin => {
  await field.fill(pin);
  await expect.element(page.getByRole("alert")).toHaveTextContent("pin_repeating_consecutive");
  await expect.element(field).toHaveValue("");
  await expect.element(proceed).toBeDisabled();
  await field.fill("8");
  expect(page.getByRole("alert").elements()).toHaveLength(0);
});

test("a PIN goes on once both boxes are ticked", async () => {
  // 890123 is accepted: a run that goes from 9 on to 0 doesn't count as consecutive.
  await field.fill("890123");
  await expect.element(proceed).toBeEnabled();
  await page.getByRole("checkbox").first().click();
  await expect.element(proceed).toBeDisabled();
});

// Three repeats are allowed. In the last row all three differ from 258013, so the page returns to
// choosing a PIN, with an empty field and the boxes still ticked.
test.each([
  { entries: ["258013"], isTaken: true },
  { entries: ["111222", "258031", "258013"], isTaken: true },
  { entries: ["111222", "258031", "310852"], isTaken: false },
])("258013, repeated as $entries", async ({ entries, isTaken }) => {
  await field.fill("258013");
  await proceed.click();
  await expect.element(page.getByText("please_re_enter_pin")).toBeVisible();
  for (const [tries, entry] of entries.entries()) {
    // Shows the tries that are left: after the first wrong entry `tries` is 1 and the text says 2,
    // after the second it says 1.
    if (tries > 0) await expect.element(page.getByText(`retry_pin_attempt_${3 - tries}`)).toBeVisible();
    await expect.element(field).toHaveFocus();
    await field.fill(entry);
    await proceed.click();
  }
  if (isTaken) {
    await expect.element(page.getByText("next page")).toBeVisible();
    const choices = { setupPINCode: "258013", checkedZuTC: true, checkedConsent: true };
    // React passes a second argument to a function component, which is `undefined` here, and the
    // matcher compares all arguments.
    expect(next).toHaveBeenCalledWith({ phoneNumber: "0909090909", ...choices }, undefined);
    return;
  }
  await expect.element(page.getByText("setup_pin_guide")).toBeVisible();
  await expect.element(field).toHaveValue("");
  await expect.element(page.getByRole("checkbox").last()).toBeChecked();
});
