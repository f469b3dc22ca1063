/*
 * Checks signInWithShopCode against a stubbed fetch: answers that lack a customer, removed
 * accounts, and the counting of wrong codes. Each test fills answers before it calls, and the
 * outcome shows in the snack bar, the token in GlobalConfig and the stored phone number.
 */
import { beforeEach, expect, test, vi } from "vitest";

const { showFlushbar } = vi.hoisted(() => ({ showFlushbar: vi.fn() }));
vi.mock("~/ui/message/AppSnackBar", () => ({ AppSnackBar: { showFlushbar } }));

import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { UserStatus } from "~/model/start/UserStatus";
import { stored } from "~/platform/__mocks__/preferences";
import { navigator } from "~/ui/navigator/Navigator";
import { RegisterPhoneController } from "./RegisterPhoneController";
import { signInWithShopCode } from "./signInWithShopCode";

const FAILURE = "lx_info_some_thing_went_wrong";
/**
 * Keeps pages from really opening, while the calls can still be read.
 */
const replace = vi.spyOn(navigator, "replace").mockResolvedValue(undefined);

/** What the back end answers, by the end of the path. */
let answers: Record<string, unknown>;
vi.stubGlobal("fetch", async (url: string) => {
  // The first key that the path ends with wins. Any other request gets an empty object, so
  // unrelated calls don't fail.
  const path = Object.keys(answers).find(path => new URL(url).pathname.endsWith(path));
  return new Response(JSON.stringify(path ? answers[path] : {}));
});

beforeEach(() => {
  // Each test starts with the token "old", so it can tell whether the token was replaced.
  const status = { APIVer: 2, status: "success", apiclientid: 1, token: "old", sign: "s" };
  GlobalConfig.userStatus = new UserStatus(new JsonReader(status));
  stored.set("my_phone_num", "0912345678");
});

// The outer status is "success" in each row. The record inside must report success too and bring a
// customer with an access token, or the shopper stays as before.
test.each([
  ["no record of its own", undefined],
  ["no success of its own", { success: false, data: { access_token: "new" } }],
  ["no customer", { success: true }],
  ["no access token", { success: true, data: { phone: "0912345678" } }],
])("a success with %s signs nobody in", async (_, message) => {
  answers = { "phone-validation": { status: "success", message } };
  expect(await signInWithShopCode("123456", "other")).toBe(FAILURE);
  expect(showFlushbar).toHaveBeenCalledExactlyOnceWith(FAILURE);
  expect(GlobalConfig.userInfo).toBeUndefined();
  expect(GlobalConfig.userStatus?.token).toBe("old");
  expect(navigator.stack).toEqual([]);
});

// Only a token that isn't empty replaces the old one. Whatever the sign-out answers, the removal
// page opens and the phone number is forgotten.
test.each([
  ["with a new token", { message: "logout_successfully", token: "new" }, "new"],
  ["with an empty token", { message: "logout_successfully", token: "" }, "old"],
  ["as it knows of no sign-in", { code: "401" }, "old"],
  ["not at all", { code: 401 }, "old"],
])("after a removal the shopper is a guest, though the back end signs out %s", async (_, logout, token) => {
  const removed = { status: "success", message: { success: true, account_removed: 2 } };
  answers = { "phone-validation": removed, "logout/index": logout };
  expect(await signInWithShopCode("123456", "voucher")).toBeUndefined();
  expect(replace.mock.calls).toEqual([["/remove-account-success"]]);
  expect(stored.has("my_phone_num")).toBe(false);
  expect(GlobalConfig.userStatus?.token).toBe(token);
});

test("only wrong codes since the last right one are too many", async () => {
  const wrong = { status: "error", message: "wrong_otp" };
  const tryCode = async (answer: object) => {
    answers = { "phone-validation": answer };
    return signInWithShopCode("123456", "other");
  };
  // Brings no customer, so it signs nobody in, yet it still sets the count of wrong codes back.
  const right = { status: "success", message: { success: true } };
  // Four wrong codes, a right one and a wrong one leave the count at 1. Without the reset it would
  // be 5, and the message the other one.
  for (const answer of [wrong, wrong, wrong, wrong, right, wrong]) await tryCode(answer);
  expect(showFlushbar).toHaveBeenLastCalledWith("lx_wrongOTP");
  // Four more make 1 + 4 = 5 wrong codes in a row, which is too many.
  for (const answer of [wrong, wrong, wrong, wrong]) await tryCode(answer);
  expect(showFlushbar).toHaveBeenLastCalledWith("lx_too_many_codes");
  // A newly sent code starts the count again, so the next wrong one is the first.
  read(RegisterPhoneController).codeSent();
  await tryCode(wrong);
  expect(showFlushbar).toHaveBeenLastCalledWith("lx_wrongOTP");
});
