/*
 * Checks whose user name the PIN recovery works with after somebody has tried another phone number
 * or e-mail address. Both tries are answered with the account "zu2", while "zu1" is the one
 * stored, so the name that comes back tells which source won.
 */
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { stored } from "~/platform/__mocks__/preferences";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { navigator } from "~/ui/navigator/Navigator";
import { continueWithEmail } from "./continueWithEmail";
import { continueWithPhone } from "./continueWithPhone";
import { forgottenUsername } from "./forgottenUsername";
import { loadSecurityQuestions } from "./recoverAccount";

const another = { data: { loginWithPin: true, username: "zu2", otpSent: false, otpRefText: undefined } };
vi.spyOn(SignInRepository, "phoneVerification").mockResolvedValue({ data: { status: "accountIsExist" } });
vi.spyOn(SignInRepository, "loginWithPhone").mockResolvedValue(another);
vi.spyOn(SignInRepository, "loginWithEmail").mockResolvedValue(another);
// Keeps the tries from opening a page, as only the names matter here.
vi.spyOn(navigator, "push").mockResolvedValue(undefined);

const signIn = (phone: string) =>
  runInAction(() => (GlobalConfig.userInfoLoyalty = { phone } as UserInfoLoyalty));

test.each([
  ["phone number", () => continueWithPhone("0987654321")],
  ["e-mail address", () => continueWithEmail("minhquan@my-zu.example")],
])("who only tries another %s while signed in recovers its own PIN", async (_, tryAnother) => {
  stored.set("zuvemo_USERNAME", "zu1");
  // With a member signed in, the try must leave the stored "zu1" alone.
  signIn("0912345678");
  await tryAnother();
  expect(await forgottenUsername(undefined)).toBe("zu1");

  // An empty phone number stands for nobody signed in. Now the try does count, and "zu2" takes
  // over.
  signIn("");
  await tryAnother();
  expect(await forgottenUsername(undefined)).toBe("zu2");
  // A name given by the page wins over the "zu2" found just before.
  expect(await forgottenUsername("zu1")).toBe("zu1");
});

test("whom a link leads to the recovery, and nobody knows yet, begins with the phone number", async () => {
  const replace = vi.spyOn(navigator, "replace").mockResolvedValue(undefined);
  // An empty list, not undefined: undefined would mean that the questions couldn't be had.
  expect(await loadSecurityQuestions()).toEqual([]);
  expect(replace.mock.calls).toEqual([["/sign_in"]]);
});
