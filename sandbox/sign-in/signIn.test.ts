/*
 * Plays whole sign-in stories against the sandbox through a test client: phone checks, PINs,
 * locks, registration, recovery, signing out and the shop's own sign-in. Each test starts with a
 * new, registered client, and the codes that a person would read in a message come from lastCode.
 * The steps inside a test build on one another, since each request changes the state that the next
 * one meets. Refusals of the loyalty routes are mostly read from succeeded and data.isLocked, and
 * texts are Vietnamese unless a test switches the language.
 */
import { beforeEach, describe, expect, onTestFinished, test, vi } from "vitest";
import { signText } from "../core/signText";
import { TestClient, testKeys } from "../TestClient";

/**
 * Replaced before each test, so locks, spent codes and changed PINs don't leak into the next one.
 */
let app: TestClient;
beforeEach(async () => {
  app = new TestClient();
  await app.register();
});

/** What the last SMS or e-mail holds. */
const lastCode = async () => (await app.controls.lastMessage()).code;
/**
 * A form that passes all checks but perhaps the PIN's, so a test that sends a weak PIN is refused
 * for that reason alone. It is a function because app, which encrypts the fields, changes with
 * each test.
 */
const newPin = (pin: string) => ({
  pin: app.encrypt(pin),
  securityQuestion1: app.encrypt("1"),
  securityAnswer1: app.encrypt("Mun"),
  isAcceptTC: true,
  IsAcceptConsent: true,
  linkConsent: "https://www.my-zu.example/terms",
  versionConSent: "1.0",
});

describe("the phone check and the sign-in check", () => {
  // Each row is a number, what the phone check says and how the person then signs in. A dormant
  // account, the second, still has a PIN and needs no code; the third, opened at the till, has
  // none and is sent one.
  test.each([
    ["0912345678", { accountIsExist: true, accountOver365: false }, { loginWithPin: true, otpSent: false }],
    ["0971234567", { accountIsExist: true, accountOver365: true }, { loginWithPin: true, otpSent: false }],
    ["0868123456", { accountIsExist: true, accountOver365: false }, { loginWithPin: false, otpSent: true }],
  ])("%s", async (number, phoneCheck, signInCheck) => {
    const phone = app.encrypt(number);
    const check = await app.post("loyalty/registration/phone-verification", { phone, storeID: "8" });
    expect(check.body.message.data).toMatchObject(phoneCheck);
    const how = await app.post("loyalty/auth/login-checker", { phone, email: null });
    expect(how.body.message.data).toMatchObject(signInCheck);
  });

  test("an e-mail address finds its account; an unknown one does not", async () => {
    const check = (email: string) =>
      app.post("loyalty/auth/login-checker", { phone: null, email: app.encrypt(email) });
    expect((await check("thuha@my-zu.example")).body.message.data.username).toBe("zu100001");
    expect((await check("nobody@my-zu.example")).body.message.succeeded).toBe(false);
  });

  test("a field that is not encrypted, or is missing, is refused", async () => {
    // Three ways to go wrong: plain text where an encrypted field is due, no field at all, and a
    // number instead of text. They fail as a bad request with status 400, not as a refusal inside
    // a successful answer.
    for (const body of [{ phone: "0912345678", storeID: "8" }, { storeID: "8" }, { phone: 912345678 }]) {
      const answer = await app.post("loyalty/registration/phone-verification", body);
      expect(answer).toMatchObject({ status: 400, body: { status: "error" } });
    }
  });
});

// Guards against orders or addresses being tied to the phone number rather than to the member.
test("a member with a new phone number keeps their orders and addresses", async () => {
  const owned = async () => [
    (await app.post("order2/count-order", {})).body.message,
    (await app.get("loyalty/list-address/index")).body.message.data,
  ];
  await app.signIn("zu100001", "258013");
  // Taken before the change and compared as a whole afterwards, so a lost or an added entry fails
  // the test.
  const before = await owned();
  const newPhone = app.encrypt("0977000111");
  await app.post("loyalty/user-profile/change-phone-request", { newPhone });
  // The code is read after the request for the change, as that request sends it.
  const form = { newPhone, otp: await lastCode() };
  await app.post("loyalty/user-profile/change-phone-verification", form);
  expect((await app.get("loyalty/user-profile/info")).body.message.data.phone).toBe("0977000111");
  expect(await owned()).toEqual(before);
});

test("a PIN signs in, and what belongs to the member opens until the token expires", async () => {
  // Without a sign-in the loyalty routes answer with the HTTP status 401.
  expect((await app.get("loyalty/user-profile/info")).status).toBe(401);
  const { message } = (await app.signIn("zu100001", "258013")).body;
  expect(message.user_profile).toMatchObject({ phone: "0912345678", b2b: {} });
  expect((await app.get("loyalty/user-profile/info")).body.message.data.firstName).toBe("Thu Hà");
  expect((await app.get("receipt/get-receipt")).body.message.receipt_list).toHaveLength(3);
  // Ends the tokens at once instead of waiting for their time to run out.
  await app.controls.expireTokens();
  expect((await app.get("loyalty/user-profile/info")).status).toBe(401);
  // The receipt route reports the same thing in its body, as a code in text form.
  expect((await app.get("receipt/get-receipt")).body).toMatchObject({ status: "error", code: "401" });
});

test("the fifth wrong PIN locks the account, even for the right one", async () => {
  // The count falls with each try, and the account stays open through the fourth.
  for (const left of [4, 3, 2, 1]) {
    const { message } = (await app.signIn("zu100001", "000000")).body;
    expect(message).toMatchObject({ data: { isLocked: false }, succeeded: false });
    expect(message.error.message).toContain(`${left}`);
  }
  // The fifth try reports the lock itself; the person doesn't have to try a sixth time to learn of
  // it.
  expect((await app.signIn("zu100001", "000000")).body.message.data.isLocked).toBe(true);
  // A lock comes before the check of the PIN, so the right one doesn't open the account, and no
  // token may slip out with the refusal.
  const locked = (await app.signIn("zu100001", "258013")).body.message;
  expect(locked).toMatchObject({ data: { isLocked: true }, error: { title: "Tài khoản tạm khóa" } });
  expect(locked.access_token).toBeUndefined();
  // Only the language of the title changes; the lock is still there.
  app.language = "en";
  expect((await app.signIn("zu100001", "258013")).body.message.error.title).toBe("Account locked");
});

test("signing out ends the token's sign-in and hands out a new token", async () => {
  await app.signIn("zu100001", "258013");
  const { body } = await app.get("logout/index", "&type=logout");
  expect(body.message).toBe("logout_successfully");
  // The client still sends the old token here, and it no longer stands for a member.
  expect((await app.get("loyalty/user-profile/info")).status).toBe(401);
  // The new token must be good for what visitors may do, but a second sign-out needs a member and
  // is refused.
  app.token = body.token;
  expect((await app.get("index/appInit")).body.status).toBe("success");
  expect((await app.get("logout/index", "&type=logout")).body.code).toBe("401");
});

test("a new phone number registers with its code, and only after it", async () => {
  const phoneNumber = "0909090909";
  const phone = app.encrypt(phoneNumber);
  const complete = () =>
    app.post("loyalty/registration/complete", { phoneNumber: phone, ...newPin("739150") });
  // Sends the code that lastCode reads further down.
  await app.post("loyalty/registration/phone-verification", { phone, storeID: "8" });
  // The form is in order and the number is free, so what is missing is the verified code.
  expect((await complete()).body.message.succeeded).toBe(false);

  const verify = (otp: string) => app.post("loyalty/registration/otp-verification", { phone, otp });
  // One wrong try neither locks the number nor spends the code, which is then accepted.
  expect((await verify("none")).body.message.data.isLocked).toBe(false);
  expect((await verify(await lastCode())).body.message.succeeded).toBe(true);
  const { username } = (await complete()).body.message.data;
  // The username was made by the server during sign-up, so the test takes it from the answer.
  const signedIn = await app.signIn(username, "739150", { isFirstSignIn: true });
  expect(signedIn.body.message.user_profile.phone).toBe(phoneNumber);
});

test("an account of the till signs in with a code, then chooses its PIN", async () => {
  const phone = app.encrypt("0868123456");
  await app.post("loyalty/auth/login-checker", { phone, email: null });
  const code = await lastCode();
  // The same code is refused as an ordinary PIN; only the flag for an account of the till lets it
  // sign in.
  expect((await app.signIn("zu100005", code)).body.message.access_token).toBeUndefined();
  await app.signIn("zu100005", code, { isPosAccount: true });
  // 123456 has six digits, but they are in a row. The refusal leaves the account without a PIN, so
  // the next attempt with 739150 can still set one.
  const weak = await app.post("loyalty/user-profile/complete", newPin("123456"));
  expect(weak.body.message.succeeded).toBe(false);
  const done = await app.post("loyalty/user-profile/complete", newPin("739150"));
  expect(done.body.message.succeeded).toBe(true);
  // From now on the chosen PIN signs in the ordinary way, without the flag.
  expect((await app.signIn("zu100005", "739150")).body.message.access_token).toBeDefined();
});

test("a code is valid for two minutes, works once, and too many tries or codes lock the number for a while", async () => {
  // Only Date is faked. Timers stay real, so the awaited requests still finish.
  vi.useFakeTimers({ toFake: ["Date"] });
  // Registered at once, so the real clock comes back even if an expectation fails.
  onTestFinished(() => void vi.useRealTimers());
  // Moves on from the current faked time, so the steps add up through the test.
  const pass = (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000);
  const phone = app.encrypt("0909090909");
  const resend = async () => {
    const answer = await app.post("loyalty/registration/resend-otp", { phone, storeID: "8" });
    return answer.body.message;
  };
  // Boils the answer down to one word for success or a lock, and to the message otherwise, so the
  // steps below read as a list.
  const verify = async (otp: string) => {
    const answer = await app.post("loyalty/registration/otp-verification", { phone, otp });
    const { succeeded, data, error } = answer.body.message;
    return succeeded ? "right" : data.isLocked ? "locked" : error.message;
  };

  await resend();
  // Six seconds past the two minutes.
  pass(2.1);
  expect(await verify(await lastCode())).toContain("đã hết hạn");
  const { data } = await resend();
  // The reference in the answer must be the one in the message, as a person matches the two by it.
  expect(await app.controls.lastMessage()).toMatchObject({
    to: "0909090909",
    text: expect.stringContaining(`Ref: ${data.otpRefText}`),
  });
  // Four wrong tries are let through and the fifth locks. The expired try before them was not
  // counted.
  for (let tries = 0; tries < 4; tries++) expect(await verify("none")).toContain("không đúng");
  expect(await verify("none")).toBe("locked");
  // The right code is no help during a lock, and neither is asking for a new one.
  expect(await verify(await lastCode())).toBe("locked");
  expect((await resend()).data.isLocked).toBe(true);

  // Just past the thirty minutes that the message names.
  pass(31);
  // Six codes in a row are sent and the seventh request locks the number, although no wrong code
  // was entered this time.
  for (let codes = 0; codes < 6; codes++) expect((await resend()).succeeded).toBe(true);
  expect((await resend()).data.isLocked).toBe(true);
  pass(31);
  await resend();
  expect(await verify(await lastCode())).toBe("right");
  // A code that was used is gone, and is answered with the same text as an expired one.
  expect(await verify(await lastCode())).toContain("đã hết hạn");
});

test("an account that is in use can't be registered anew, not even with a code of its number", async () => {
  const phone = app.encrypt("0912345678");
  // The shop's sign-in sends a real code to this number. The refusals below therefore come from
  // the account being in use, not from a wrong code.
  await app.post("login/phone-validation", { phone: "0912345678", storeID: "1", type: "phone_validation" });
  const code = await lastCode();
  const refused = { succeeded: false, error: { message: expect.stringContaining("đã được đăng ký") } };
  for (const [path, body] of [
    ["registration/resend-otp", { phone, storeID: "8" }],
    ["registration/otp-verification", { phone, otp: code }],
    ["registration/complete", { phoneNumber: phone, ...newPin("739150") }],
  ] as const) {
    // The path goes along as the message, so a failure names the request of the loop that caused
    // it.
    expect((await app.post(`loyalty/${path}`, body)).body.message, path).toMatchObject(refused);
  }
  // Claiming to be an account of the till doesn't get round the PIN either.
  expect((await app.signIn("zu100001", code, { isPosAccount: true })).body.message).toMatchObject(refused);
});

test("a forgotten PIN is replaced by the one that the e-mail brings, as soon as it is used", async () => {
  const signIn = async (pin: string) => (await app.signIn("zu100001", pin)).body.message.succeeded;
  app.language = "en";
  await app.post("loyalty/recovery/reset-pin-by-email", { username: "zu100001" });
  const { to, text, code } = await app.controls.lastMessage();
  expect([to, text]).toEqual(["thuha@my-zu.example", expect.stringContaining(`temporary PIN is ${code}`)]);
  // Asking for the e-mail changes nothing yet, so somebody else's request can't shut the member
  // out.
  expect(await signIn("258013")).toBe(true);
  // One short of the fifth try that would lock the account.
  for (let tries = 0; tries < 4; tries++) await signIn("000000");
  expect(await signIn(code)).toBe(true);
  // After its first use the temporary PIN is the member's PIN: the old one fails and the new one
  // keeps working.
  expect([await signIn("258013"), await signIn(code)]).toEqual([false, true]);
});

test("the right answer to the security question gives a code that sets a new PIN once", async () => {
  const answer = (text: string) =>
    app.post("loyalty/recovery/reset-pin-by-question", {
      username: "zu100001",
      securityQuestion: app.encrypt("2"),
      securityAnswer: app.encrypt(text),
    });
  // A wrong answer uses up a try but doesn't stop the right one that follows.
  expect((await answer("Lê Lợi")).body.message.succeeded).toBe(false);
  const { code } = (await answer("kim đồng")).body.message.data;
  const reset = () =>
    app.post("loyalty/recovery/reset-pin-by-code", {
      username: "zu100001",
      pin: app.encrypt("739150"),
      code,
    });
  // The same request is sent twice. The first deletes the code, so the second finds none and is
  // refused.
  expect((await reset()).body.message.succeeded).toBe(true);
  expect((await reset()).body.message.succeeded).toBe(false);
  expect((await app.signIn("zu100001", "739150")).body.message.access_token).toBeDefined();
});

test("the PIN check signs its answer, and its reference lets the profile be changed", async () => {
  await app.signIn("zu100001", "258013");
  // The wrong PIN comes first, so its refused update can't be mistaken for a leftover of the
  // accepted one.
  for (const pin of ["000000", "258013"]) {
    const answer = await app.post("loyalty/auth/verify-pin", {
      pin: app.encrypt(pin),
      actionName: "UPDATE_PROFILE",
    });
    const { signature, ...message } = answer.body.message;
    // The signature covers the answer without the signature itself. Taking that field out keeps
    // the order of the others, which the signed JSON text depends on, and a refusal is signed just
    // like a success.
    expect(signature).toBe(signText(JSON.stringify(message), testKeys));
    expect(message.succeeded).toBe(pin === "258013");
    const profile = { firstname: "Hà", lastname: "Nguyễn", gender: "female", dob: "1990-05-07" };
    const update = await app.post("loyalty/user-profile/update-info", {
      ...profile,
      province: "Hà Nội",
      district: "Long Biên",
      ward: "Bồ Đề",
      ref: message.data.ref,
    });
    // The update must follow the PIN check: refused after the wrong PIN, accepted with the
    // reference of the right one.
    expect(update.body.message.succeeded).toBe(message.succeeded);
  }
  expect((await app.get("loyalty/user-profile/info")).body.message.data.ward).toBe("Bồ Đề");
});

test("the shop's sign-in takes the code of a plain phone number", async () => {
  // Phone numbers go unencrypted on this route, unlike on the loyalty ones.
  const validate = (body: object) => app.post("login/phone-validation", { phone: "0912345678", ...body });
  await validate({ storeID: "1", type: "phone_validation" });
  // The shop answers with a key instead of a sentence, and the code stays usable after one wrong
  // try.
  expect((await validate({ type: "otp_validation", otp: "none" })).body.message).toBe("wrong_otp");
  const code = await lastCode();
  const { message } = (await validate({ type: "otp_validation", otp: code })).body;
  app.token = message.data.access_token;
  // The token from the shop's sign-in opens a loyalty route as well, though no PIN was entered.
  expect((await app.get("loyalty/get-point/balance", "&sitecode=1101")).body.message.data.point).toBe(
    125_400,
  );
});
