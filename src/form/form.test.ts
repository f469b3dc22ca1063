import { autorun } from "mobx";
import { expect, test } from "vitest";
import { FormControl } from "./FormControl";
import { FormGroup } from "./FormGroup";
import { Validators } from "./Validators";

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
  const form = new FormGroup(["firstName"]);
  expect(form.getValue("email")).toBe("");
  expect(Object.keys(form.getAllValue())).toEqual(["firstName", "email"]);
});

test("who shows a field sees it change", () => {
  const control = new FormControl("email");
  const seen: string[] = [];
  autorun(() => seen.push(control.field.value));
  control.setValue("lan@zu.vn");
  expect(seen).toEqual(["", "lan@zu.vn"]);
});

test.each([
  ["phone", "", "empty"],
  ["phone", "0912345678", undefined],
  ["phone", "+911234567890", undefined],
  ["phone", "091234567", "not match"],
  ["phone", "1234567890123", "not match"],
  ["phone", "0912 345 678", "not match"],
  ["email", "", "empty"],
  ["email", "lan!#@zu.vn", undefined],
  ["email", "lan@zu", "not match"],
  ["email", "lan@zu.vn ", "not match"],
] as const)("the %s %j is %s", (kind, text, fault) => {
  expect(Validators[kind](text)).toBe(fault);
});
