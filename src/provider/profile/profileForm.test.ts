/*
 * Checks when a profile form counts as complete, which business addresses it accepts, and what it
 * makes of a profile that has a registered business. The first two tests get their forms from one
 * helper, which lays a row's values over a valid person and then sets the business switch and the
 * consent. The last one fills a form from JSON through the model's reader, as a stored profile
 * would.
 */
import { expect, test } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { readUserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { ProfileForm } from "./ProfileForm";

/**
 * Passes as it stands, even with its e-mail address empty, so a row that changes one value shows
 * the effect of that value alone.
 */
const person = {
  firstname: "Ngọc",
  lastname: "Nguyễn",
  gender: "female",
  dob: "1994-02-28",
  email: "",
  province: "Hà Nội",
  district: "Long Biên",
  ward: "Bồ Đề",
};
const business = { value: "office", businessAddress: "12/3 Nguyễn Sơn", b2bAuthorizer: "Trần An" };

function fillIn(values: Partial<typeof person & typeof business>, isBusiness = false, hasConsent = false) {
  const form = new ProfileForm();
  form.setValues({ ...person, ...values });
  form.switchBusiness(isBusiness);
  form.setBusinessConsent(hasConsent);
  return form;
}

test.each([
  ["without an e-mail address", fillIn({}), true],
  ["with half an e-mail address", fillIn({ email: "ngoc@" }), false],
  ["with a whole one", fillIn({ email: "ngoc@zu.vn" }), true],
  ["without a ward", fillIn({ ward: "" }), false],
  ["with an e-mail address, but without a name", fillIn({ email: "ngoc@zu.vn", firstname: "" }), false],
  ["with a business that is switched off", fillIn({ value: "office" }), true],
  ["with a business that hasn't agreed to be contacted", fillIn(business, true), false],
  ["with a business", fillIn(business, true, true), true],
  [
    "with a business whose address was emptied",
    fillIn({ ...business, businessAddress: "" }, true, true),
    false,
  ],
  [
    "with a business at a place that looks wrong",
    fillIn({ ...business, businessAddress: "@" }, true, true),
    false,
  ],
])("a profile %s can be saved: %3$s", (_, form, isComplete) => {
  expect(form.isComplete).toBe(isComplete);
});

// Slashes, commas, dots and brackets pass; two spaces in a row or an @ don't.
test.each([
  ["12/3 Nguyễn Sơn, P. Bồ Đề (tầng 2)", true],
  ["12  Nguyễn Sơn", false],
  ["quan@an", false],
])("the business address %j is right: %s", (businessAddress, isRight) => {
  expect(fillIn({ businessAddress }).control("businessAddress").isRight).toBe(isRight);
});

test("a registered business is shown, and neither registered again nor in the way of the rest", () => {
  const form = new ProfileForm();
  const b2b = {
    b2bData: "office",
    b2bBusinessAddress: null,
    b2bAuthorizer: "Trần An",
    b2bContactConsent: false,
  };
  // The reader takes the names under other keys. The upper-case gender stands after the spread, so
  // it replaces the one in the rest.
  const { firstname: firstName, lastname: lastName, dob: birth_at, ...rest } = person;
  form.fill(
    readUserInfoLoyalty(new JsonReader({ ...rest, firstName, lastName, birth_at, gender: "FEMALE", b2b })),
  );
  // saveProfile registers a business only while isNewBusiness is true. The missing address and
  // consent would keep a new business from being complete, but not a registered one.
  expect(form).toMatchObject({
    isBusiness: true,
    isNewBusiness: false,
    isComplete: true,
  });
  expect(form.values).toMatchObject({ gender: "female", value: "office", businessAddress: "" });
});
