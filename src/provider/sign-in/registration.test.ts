/*
 * Runs registration, the completion of till accounts and the saving of a profile against the
 * sandbox back end, checking both what the app keeps and which requests went out. A test asks for
 * a code, takes it from the sandbox's last message, and hands it on together with the argument of
 * the page that the step before has opened. Failures are set up with sandbox.fail ahead of the
 * call they are to hit. GlobalConfig, the navigator's entries and the stored preferences are
 * shared by the tests, so beforeEach puts the app back to a fresh start.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";

/**
 * vi.mock is hoisted above the imports, so its factory can only use what vi.hoisted has made by
 * then. A plain const would not be initialised yet.
 */
const { showFlushbar } = vi.hoisted(() => ({ showFlushbar: vi.fn() }));
vi.mock("~/ui/message/AppSnackBar", () => ({ AppSnackBar: { showFlushbar } }));

import { dataOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { SignInToken } from "~/model/sign-in/signInAnswers";
import { stored } from "~/platform/__mocks__/preferences";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import type { OTPProps } from "~/views/sign-in/InputOTPView";
import type { SetupPINProps } from "~/views/sign-in/SetupPINView";
import { ECMProvider } from "../cart/ECMProvider";
import { ProfileForm } from "../profile/ProfileForm";
import { completeProfile } from "./completeProfile";
import { continueWithPhone } from "./continueWithPhone";
import { onLogoutFinish } from "./onLogoutFinish";
import { Registration } from "./Registration";
import { signInMember } from "./signInMember";
import { verifyCode } from "./verifyCode";

/** The requests that change something about an account, in their order. */
async function sent(): Promise<[string, string[]][]> {
  // Bodies are cut down to their keys, so a test can tell which fields were sent. The filter drops
  // requests for codes and lookups: "/api/loyalty/auth/token" stays, as "auth/token".
  return (await sandbox.requests())
    .map(({ path, body }): [string, string[]] => [path.replace("/api/loyalty/", ""), Object.keys(body ?? {})])
    .filter(([path]) => /complete|token/.test(path));
}
/**
 * Gives the newest code only, so call it after the step that sends one and before anything sends
 * another.
 */
const lastCode = async () => (await sandbox.lastMessage()).code;

async function getToken(...member: Parameters<typeof SignInRepository.getToken>): Promise<SignInToken> {
  const token = dataOf(await SignInRepository.getToken(...member));
  if (!token) throw new Error("the sandbox gave no token");
  return token;
}

/** The argument of the page on top. */
const openedWith = <T>() => navigator.stack.at(-1)?.argument as T;
/**
 * Covers every entry on the stack, so comparing with an empty list proves that nothing at all is
 * open.
 */
const dialogs = () => navigator.stack.map(entry => entry.options.label);

const phoneNumber = "0377111222";
const accepted = { setupPINCode: "270519", checkedZuTC: true, checkedConsent: true };

// Signing out comes before the mocks are cleared, so that what it shows doesn't count in the next
// test.
beforeEach(async () => {
  if (GlobalConfig.isLogin) onLogoutFinish();
  runInAction(() => (navigator.entries = []));
  vi.clearAllMocks();
  await startApp();
});

test("when an account is made but signing in fails, the next try only signs in", async () => {
  await SignInRepository.phoneVerification(phoneNumber);
  await RegistrationRepository.otpVerification(phoneNumber, await lastCode());
  // Only the first token request is lost. The one of the second try gets through.
  await sandbox.fail({ path: "/api/loyalty/auth/token", drop: true });
  const registration = new Registration({ phoneNumber, posAccount: false, ...accepted });

  expect(await registration.complete("1", "Mực")).toBeUndefined();
  expect([GlobalConfig.isLogin, dialogs()]).toEqual([false, []]);
  expect(showFlushbar).toHaveBeenCalledOnce();

  expect(await registration.complete("1", "Mực")).toMatchObject({ phone: phoneNumber });
  // complete() ran twice, yet registration/complete went out once: the Registration remembers that
  // its account exists and goes straight to the token.
  expect((await sent()).map(([path]) => path)).toEqual(["registration/complete", "auth/token", "auth/token"]);
  expect(GlobalConfig.isLogin).toBe(true);
  expect(stored.get("zuvemo_USERNAME")).toBe(registration.username);
  expect(registration.ref).toEqual(expect.any(String));
});

test("a newcomer whose account was made is signed in, though the answer got lost", async () => {
  await SignInRepository.phoneVerification(phoneNumber);
  await RegistrationRepository.otpVerification(phoneNumber, await lastCode());
  // Here the back end does its work and only the answer is lost. One call of complete() is then
  // enough, and the shopper sees no message.
  await sandbox.fail({ path: "/api/loyalty/registration/complete", drop: "answer" });
  const registration = new Registration({ phoneNumber, ...accepted });
  expect(await registration.complete("1", "Mực")).toMatchObject({ phone: phoneNumber });
  expect(showFlushbar).not.toHaveBeenCalled();

  const { ref } = registration;
  // Gives a new ref, not the one kept from signing in. completeProfile takes a function of this
  // name for the case that its ref is refused.
  const another = await registration.confirmAgain();
  expect(another).toEqual(expect.any(String));
  expect(another).not.toBe(ref);
});

test("an account of the till that was completed signs its owner in, though the answer got lost", async () => {
  await continueWithPhone("0868123456");
  // openedWith reads the top of the stack at that moment: the code page here, and the PIN page
  // once verifyCode is through. Keep these calls in this order.
  await verifyCode(openedWith<OTPProps>(), await lastCode());
  const registration = new Registration({ ...openedWith<SetupPINProps>(), ...accepted });
  await sandbox.fail({ path: "/api/loyalty/user-profile/complete", drop: "answer" });
  // Unlike the newcomer above, the owner of a till account needs a second try after a lost answer.
  expect(await registration.complete("1", "Mực")).toBeUndefined();
  expect(await registration.complete("1", "Mực")).toMatchObject({ phone: "0868123456" });
});

test("a profile and its business are refused apart, and what is saved is not sent again", async () => {
  const token = await getToken("zu100006", "495172");
  await signInMember(token, "zu100006");
  const person = { firstname: "Hân", lastname: "Đặng", gender: "female", dob: "2003-07-19" };
  const home = { province: "Hà Nội", district: "Long Biên", ward: "Bồ Đề" };
  const business = { value: "office", businessAddress: "12 Nguyễn Sơn", b2bAuthorizer: "Hân" };
  const form = new ProfileForm();
  form.setValues({ ...person, ...home, ...business });
  form.switchBusiness(true);

  // The ref is good at first, while the one from confirmAgain never is. The attempts below change
  // one of the two at a time.
  const confirmed = { ref: token.ref, confirmAgain: async () => "too old as well" };

  // Another member has this address.
  form.control("email").setValue("thuha@my-zu.example");
  // The profile is refused for its email, but the business goes through, so one dialog stands
  // beside a registered business.
  expect(await completeProfile(form, confirmed)).toBe(false);
  expect([dialogs(), form.isBusinessRegistered]).toEqual([["Không thể lưu thông tin"], true]);
  form.control("email").setValue("");
  // Both refs are too old now, so nothing is saved: the member is still "Gia Hân", though the form
  // says "Hân".
  expect(await completeProfile(form, { ...confirmed, ref: "too old" })).toBe(false);
  expect(GlobalConfig.userInfoLoyalty?.firstName).toBe("Gia Hân");
  // With a good ref from confirmAgain, completeProfile gets over the refusal of the old one
  // without another call.
  const confirmAgain = async () => token.ref;
  expect(await completeProfile(form, { ref: "too old", confirmAgain })).toBe(true);
  expect(GlobalConfig.userInfoLoyalty).toMatchObject({ firstName: "Hân", b2b: { b2bData: "office" } });
});

test("a refused registration signs nobody in and can be tried again", async () => {
  const registration = new Registration({ phoneNumber, posAccount: false, ...accepted });
  // No code was asked for or verified in this test, so the back end refuses. That opens a dialog,
  // and no username is kept.
  expect(await registration.complete("1", "Mực")).toBeUndefined();
  expect([registration.username, GlobalConfig.isLogin]).toEqual([undefined, false]);
  expect(dialogs()).toEqual(["Thông báo"]);
});

test("from the code on its owner goes on with the new token and the guest's cart, but isn't signed in by a restart", async () => {
  const cart = read(ECMProvider);
  const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  cart.addNewProduct(apples, 2);
  // Saved while the shopper is still a guest, so that there is a cart to bring back once the token
  // has changed.
  await cart.saveTemporaryCart();
  await continueWithPhone("0868123456");
  await verifyCode(openedWith<OTPProps>(), await lastCode());
  const token = openedWith<SetupPINProps>().dataToken?.access_token;
  await sandbox.forgetRequests();
  await RegistrationRepository.getSecurityQuestionList();
  // The requests were forgotten just before, so this is the only one. Its token is the till
  // account's, though nobody is signed in yet.
  expect((await sandbox.requests()).map(({ query }) => query.token)).toEqual([token]);

  // Another app was in front for a moment.
  await cart.viewCartOnlineBaseStore();
  expect(cart.cartProducts).toMatchObject([{ id: apples.id, count: 2 }]);
  await startApp();
  // The new token was held for the running app only, so a restart doesn't bring it back. The cart
  // was saved and does return.
  expect([GlobalConfig.isLogin, GlobalConfig.userStatus?.token === token]).toEqual([false, false]);
  await read(ECMProvider).viewCartOnlineBaseStore();
  expect(read(ECMProvider).cartProducts).toMatchObject([{ id: apples.id, count: 2 }]);
});

test("an account of the till signs its owner in once it is complete, and changes nothing before", async () => {
  await startApp({ member: "0912345678" });
  stored.set("zuvemo_biometricStatus", true);
  await continueWithPhone("0868123456");
  await verifyCode(openedWith<OTPProps>(), await lastCode());
  const account = openedWith<SetupPINProps>();
  // With a member signed in, the till account's token stays in the page's argument and doesn't
  // replace the member's.
  expect(GlobalConfig.userStatus?.token).not.toBe(account.dataToken?.access_token);
  // A restart halfway brings the earlier member back, profile and username included.
  await startApp();
  await expect.poll(() => GlobalConfig.userInfoLoyalty?.phone).toBe("0912345678");
  expect(stored.get("zuvemo_USERNAME")).toBe("zu100001");

  await sandbox.forgetRequests();
  const registration = new Registration({ ...account, ...accepted });
  expect(await registration.complete("1", "Mực")).toMatchObject({ phone: "0868123456" });
  // The one request is the completion, without a phone number. No auth/token follows, as the token
  // came with the code.
  const [[path, keys], ...more] = await sent();
  expect([path, keys.includes("phoneNumber"), more]).toEqual(["user-profile/complete", false, []]);
  expect(stored.get("zuvemo_USERNAME")).toBe("zu100005");
  // The setting belonged to the member before. signInMember calls forgetMember before it saves the
  // new username.
  expect(stored.has("zuvemo_biometricStatus")).toBe(false);
  await startApp();
  // The profile was fetched after the account was completed.
  const complete = { phone: "0868123456", finishedMobileLoginFlow: 1, isAcceptConsent: true };
  await expect.poll(() => GlobalConfig.userInfoLoyalty).toMatchObject(complete);
});
