/*
 * Covers how a form collects its values and when a control reports a fault. Controls are driven
 * through type, as an input would do it, or setValue; the value, the fault's key and isRight are
 * then read back.
 */
import { expect, test } from "vitest";
import { FormControl } from "./FormControl";
import { FormGroup } from "./FormGroup";

test("a form tells a person's fields from a business's", () => {
  const form = new FormGroup([
    "value",
    new FormControl("firstName", { initialValue: "Lan" }),
    "b2bAuthorizer",
  ]);
  form.getFormControl("value").setValue("retail");

  expect(form.getAllValueNotB2B()).toEqual({ firstName: "Lan" });
  expect(form.getValueB2B()).toEqual({ value: "retail", b2bAuthorizer: "", b2bConsent: true });
});

test("a field that was never declared is empty and becomes the last one", () => {
  const form = new FormGroup<"firstName" | "email">(["firstName"]);
  expect(form.getValue("email")).toBe("");
  // Asking for a value is enough to add the control, so a mere read changes what the form hands
  // out.
  expect(Object.keys(form.getAllValue())).toEqual(["firstName", "email"]);
});

// A number that starts with 1 to 9 gets a 0 in front: 1912345678 becomes 11 digits, too long to
// count as unfinished, so its fault shows before sending.
test.each([
  ["phone", "0912345678", "0912345678", undefined],
  ["phone", "912345678", "0912345678", undefined],
  ["phone", "+84 912 345 678", "0912345678", undefined],
  ["phone", "84912345678", "0912345678", undefined],
  ["phone", "1912345678", "01912345678", "lx_wrong_phone_number"],
  ["phone", "0212345678", "0212345678", "lx_wrong_phone_number"],
  ["email", " thuha+zu@my-zu.example ", "thuha+zu@my-zu.example", undefined],
  ["email", "thuha@", "thuha@", "email_incorrect"],
  ["text", "  ", "", "personal_account_require"],
] as const)("the %s %j counts as %j, and its field says %j", (kind, typed, value, faultKey) => {
  const control = new FormControl("any", { kind, isNeeded: true });
  control.type(typed);
  expect([control.value, control.faultKey(false), control.isRight]).toEqual([value, faultKey, !faultKey]);
});

test("nothing is said too early, nor of what can't be changed", () => {
  const phone = new FormControl("phone", { kind: "phone", isNeeded: true });
  expect([phone.isRight, phone.faultKey(false), phone.faultKey(true)]).toEqual([
    false,
    undefined,
    "personal_account_require",
  ]);
  // Nine digits are fewer than ten, so the fault is held back until the form is sent, though
  // isRight is already false.
  phone.type("091234567");
  expect([phone.isRight, phone.faultKey(false), phone.faultKey(true)]).toEqual([
    false,
    undefined,
    "lx_wrong_phone_number",
  ]);
  phone.fix();
  expect([phone.isRight, phone.faultKey(true)]).toEqual([true, undefined]);
});
