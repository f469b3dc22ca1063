/*
 * Runs the sign-in, registration, PIN and identity requests against a stubbed fetch and checks
 * both directions: what goes out, and what the caller gets back. The hook before each test sets
 * the user status that the expected URLs carry and a plain successful answer, which a test
 * replaces where the answer matters. Outgoing bodies are decrypted and compared as text, so the
 * order of their fields counts as well as their values. The later tests cover the signature over a
 * confirmed PIN, the sorting of answers into data, refusal and failure, and the nonce of a
 * confirmation by fingerprint.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { lost, TOLD } from "~/core/Answer";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { settings } from "~/core/settings";
import type { UserStatus } from "~/model/start/UserStatus";
import type { Store } from "~/model/store/Store";
import { stored } from "~/platform/__mocks__/preferences";
import { decrypt } from "../../../sandbox/core/decrypt";
import { signText } from "../../../sandbox/core/signText";
import { IdentityRepository } from "../profile/IdentityRepository";
import { PinRepository } from "./PinRepository";
import { RegistrationRepository } from "./RegistrationRepository";
import { SignInRepository } from "./SignInRepository";

const fetched = vi.fn<(url: string, init: RequestInit) => Promise<Response>>();
// Imports are evaluated before this line, so the stub takes effect only because the requests look
// up fetch when they are sent.
vi.stubGlobal("fetch", fetched);
/**
 * A string goes out untouched, which lets a test fix the exact spelling of the JSON or send a page
 * of HTML. One Response object serves all calls until the next answerWith, and its body can be
 * read only once, so a second request in the same test can't count on a readable answer.
 */
const answerWith = (body: unknown, status = 200) =>
  fetched.mockResolvedValue(new Response(typeof body === "string" ? body : JSON.stringify(body), { status }));

beforeEach(() => {
  GlobalConfig.userStatus = { apiclientid: 1, token: "t", sign: "s" } as UserStatus;
  // Many readers find too little in this empty data. That does no harm where a test looks only at
  // what was sent, since a failed reading comes back as an answer and doesn't throw.
  answerWith({ message: { succeeded: true, data: {} } });
});

/** A body with its encrypted fields in brackets. */
function readable(body: unknown): string {
  // The replacer sees the whole object first and then its values, so decrypt has to give undefined
  // for whatever isn't encrypted, objects and booleans included. An encrypted 0912 comes out as
  // "[0912]", while a bare 0912 in the expected text would mean that it was sent in the clear.
  return JSON.stringify(JSON.parse(`${body}`), (_, value) => {
    const text = decrypt(value, settings);
    return text === undefined ? value : `[${text}]`;
  });
}

const signIn = SignInRepository;
const registration = RegistrationRepository;
const pin = PinRepository;
const identity = IdentityRepository;
const secret = settings.clientSecret;
/**
 * Follows the order of the body in getToken. Options that aren't set are undefined there and leave
 * no key, so a plain sign-in ends with these fields.
 */
const grant = `"grant_type":"password","client_id":"internal-client","client_secret":"${secret}"`;
const answers = {
  pin: "258013",
  securityQuestion1: "2",
  securityAnswer1: "Mun",
  isAcceptTC: true,
  IsAcceptConsent: false,
  linkConsent: "l",
  versionConSent: "v1",
};
/**
 * Only the three answers that RegistrationRepository names as secret stand in brackets; the
 * consents keep their type and stay booleans.
 */
const sentAnswers =
  '"pin":"[258013]","securityQuestion1":"[2]","securityAnswer1":"[Mun]","isAcceptTC":true,"IsAcceptConsent":false,"linkConsent":"l","versionConSent":"v1"';

// Each row holds the path, the request and the body in readable form. A new secret field needs its
// brackets here, and a field that moves within a body has to move here too.
test.each<[string, () => Promise<unknown>, string]>([
  [
    "registration/phone-verification",
    () => signIn.phoneVerification("0912"),
    '{"phone":"[0912]","storeID":"8"}',
  ],
  ["auth/login-checker", () => signIn.loginWithPhone("0912"), '{"phone":"[0912]","email":null}'],
  ["auth/login-checker", () => signIn.loginWithEmail("a@b.vn"), '{"phone":null,"email":"[a@b.vn]"}'],
  ["auth/token", () => signIn.getToken("zu1", "258013"), `{"username":"zu1","password":"[258013]",${grant}}`],
  [
    "auth/token",
    () => signIn.getToken("zu1", "258013", { isFirstSignIn: true }),
    `{"username":"zu1","password":"[258013]",${grant},"isFirstSignIn":true}`,
  ],
  [
    "auth/token",
    () => signIn.getToken("zu1", "123456", { posAccount: true }),
    `{"username":"zu1","password":"[123456]",${grant},"isPosAccount":true}`,
  ],
  [
    "registration/otp-verification",
    () => registration.otpVerification("0912", "123456"),
    '{"phone":"[0912]","otp":"123456"}',
  ],
  ["registration/re-active-account", () => registration.reActiveAccount("zu1"), '{"username":"zu1"}'],
  [
    "registration/otp-re-active-account",
    () => registration.reActiveAccountVerify("zu1", "123456"),
    '{"username":"zu1","otp":"123456"}',
  ],
  ["registration/resend-otp", () => registration.reSendOTP("0912"), '{"phone":"[0912]","storeID":"8"}'],
  [
    "registration/complete",
    () => registration.registrationComplete({ phoneNumber: "0912", ...answers }),
    `{"phoneNumber":"[0912]",${sentAnswers}}`,
  ],
  ["user-profile/complete", () => registration.userComplete(answers, ""), `{${sentAnswers}}`],
  [
    "recovery/reset-pin-by-question",
    () =>
      pin.pinResetRequestBySecurityQuestion({
        username: "zu1",
        securityQuestion: "2",
        securityAnswer: "Mun",
      }),
    '{"username":"zu1","securityQuestion":"[2]","securityAnswer":"[Mun]"}',
  ],
  ["recovery/reset-pin-by-email", () => pin.pinResetRequestByEmail("zu1"), '{"username":"zu1"}'],
  [
    "recovery/reset-pin-by-code",
    () => pin.pinResetRequestByCode({ username: "zu1", pin: "258013", code: "c" }),
    '{"username":"zu1","pin":"[258013]","code":"c"}',
  ],
  ["auth/verify-pin", () => pin.verifyPin("258013", "PAY"), '{"pin":"[258013]","actionName":"PAY"}'],
  [
    "recovery/request-change-security-question",
    () => pin.requestResetQuestion("258013"),
    '{"pin":"[258013]"}',
  ],
  [
    "recovery/change-security-question",
    () => pin.changeSecurityQuestion({ code: "c", securityQuestion1: "2", securityAnswer1: "Mun" }),
    '{"code":"c","securityQuestion1":"[2]","securityAnswer1":"[Mun]"}',
  ],
  [
    "user-profile/change-pin",
    () => pin.changePIN({ oldPin: "258013", newPin: "495172" }),
    '{"oldPin":"[258013]","newPin":"[495172]"}',
  ],
  ["user-profile/change-phone-request", () => identity.changePhoneRequest("0912"), '{"newPhone":"[0912]"}'],
  [
    "user-profile/change-phone-verification",
    () => identity.changePhoneVerification("0912", "123456"),
    '{"newPhone":"[0912]","otp":"123456"}',
  ],
  [
    "user-profile/change-email-request",
    () => identity.changeEmailRequest("a@b.vn"),
    '{"newMail":"[a@b.vn]"}',
  ],
  [
    "user-profile/change-email-verification",
    () => identity.changeEmailVerification("a@b.vn", "123456"),
    '{"newEmail":"[a@b.vn]","otp":"123456"}',
  ],
  ["user-profile/add-email", () => identity.addEmail("a@b.vn"), '{"email":"[a@b.vn]"}'],
  [
    "user-profile/add-email-verification",
    () => identity.addEmailVerification("a@b.vn", "123456"),
    '{"email":"[a@b.vn]","otp":"123456"}',
  ],
])("%s is sent as the back end reads it, and given up in time", async (path, ask, body) => {
  // The spy still calls the real timeout; it only records the patience asked for.
  const patience = vi.spyOn(AbortSignal, "timeout");
  await ask();
  // Takes the first call on record, so the record has to be empty when a case begins.
  const [[url, init]] = fetched.mock.calls;
  expect(url).toBe(`https://zu.test/api/loyalty/${path}?apiclientid=1&token=t&sign=s&platform=1`);
  expect(readable(init.body)).toBe(body);
  // Who waits for a code at a new number may have mistyped it.
  const isShort = path === "user-profile/change-phone-request";
  // Exactly once also rules out a second attempt with a time limit of its own.
  expect(patience).toHaveBeenCalledExactlyOnceWith(isShort ? 20_000 : 60_000);
});

test("a look-up is given up in time, too", async () => {
  const patience = vi.spyOn(AbortSignal, "timeout");
  await registration.getSecurityQuestionList();
  expect(patience).toHaveBeenCalledExactlyOnceWith(60_000);
});

test("a registration goes to the store whose campaign brought the shopper", async () => {
  // The key is the stored form of storeIdRegister, with the prefix under which the storage keeps
  // it. The store travels as a header, so the body stays as in the table above.
  stored.set("zuvemo_storeIdRegister", "1101");
  await registration.registrationComplete({ phoneNumber: "0912", ...answers });
  expect(fetched.mock.calls[0][1].headers).toMatchObject({ storeId: "1101" });
});

test.each([
  ["as it came", '{"data":{"verifyAt":1.0,"ref":"r\\u00e9"},"succeeded":true,"7":1e3}', true],
  ["with another number", '{"data":{"verifyAt":1,"ref":"ré"},"succeeded":true,"7":1e3}', false],
  ["in another order", '{"7":1e3,"data":{"verifyAt":1.0,"ref":"ré"},"succeeded":true}', false],
])("a confirmed PIN counts only with the signature over the answer %s", async (_, message, isRight) => {
  const signature = signText('{"data":{"verifyAt":1.0,"ref":"ré"},"succeeded":true,"7":1e3}', settings);
  // The pattern matches only the last brace, so the signature becomes the final field of the
  // message and is itself no part of the signed text.
  answerWith(`{"message": ${message.replace(/}$/, `, "signature": "${signature}"}`)}}`);
  // A wrong signature has to read as a locked refusal, although the answer says that it succeeded.
  expect(await pin.verifyPin("258013")).toEqual(
    isRight
      ? { data: { verifyAt: 1, ref: "ré" } }
      : { refusal: { isLocked: true, errorTitle: "Error", errorMsg: "some_thing_wrong" } },
  );
});

const refused = { succeeded: false, data: { isLocked: true }, error: { code: 992, message: "Closed" } };
const refusal = { isLocked: true, errorTitle: "", errorMsg: "Closed", code: 992 };
const failure = lost();

// The same refusal stays one with status 400, but with 401 it means that the session has ended. In
// phoneVerification, accountIsExist turns a refusal into data unless isLocked is true as well. A
// bare succeeded without a message is enough for a request that only has to be done, whereas an
// empty message is a failure.
test.each<[string, () => Promise<unknown>, number, unknown, unknown]>([
  ["a refusal", () => signIn.loginWithEmail("a@b.vn"), 200, { message: refused }, { refusal }],
  [
    "a refusal of another status",
    () => signIn.loginWithEmail("a@b.vn"),
    400,
    { message: refused },
    { refusal },
  ],
  [
    "a refusal that looks like an account",
    () => signIn.phoneVerification("0912"),
    200,
    { message: { ...refused, data: { accountIsExist: true, isLocked: true } } },
    { refusal },
  ],
  [
    "an account that reads like a refusal",
    () => signIn.phoneVerification("0912"),
    200,
    { message: { ...refused, data: { accountIsExist: true } } },
    { data: { status: "accountIsExist" } },
  ],
  [
    "nothing but that it is done",
    () => pin.pinResetRequestByEmail("zu1"),
    200,
    { succeeded: true },
    { data: true },
  ],
  [
    "a token that isn't known any more",
    () => signIn.loginWithEmail("a@b.vn"),
    401,
    { message: refused },
    { failure: "session_ended", isLost: false },
  ],
  ["a failing server's words", () => signIn.getToken("zu1", "1"), 500, { message: "Failed" }, lost("Failed")],
  [
    "a server's own page",
    () => registration.otpVerification("0912", "1"),
    502,
    "<html>Bad gateway</html>",
    failure,
  ],
  ["the note that the service is off", () => pin.verifyPin("1"), 200, { message: { statusCode: 299 } }, TOLD],
  [
    "an empty code",
    () => pin.requestResetQuestion("1"),
    200,
    { message: { succeeded: true, data: { code: "" } } },
    failure,
  ],
  [
    "no user name",
    () => signIn.loginWithPhone("0912"),
    200,
    { message: { succeeded: true, data: {} } },
    failure,
  ],
  [
    "nothing that says that it is done",
    () => pin.pinResetRequestByEmail("zu1"),
    200,
    { message: {} },
    failure,
  ],
])("an answer with %s", async (_, ask, status, body, answer) => {
  // Replaces the answer set before each test, so it must come before the request.
  answerWith(body, status);
  expect(await ask()).toEqual(answer);
});

test("no two confirmations by fingerprint carry the same nonce", async () => {
  vi.spyOn(currentStore, "getCurrentStore").mockReturnValue({ siteCode: 1310 } as Store);
  await pin.verifyBiometric("EXCHANGE");
  await pin.verifyBiometric("EXCHANGE");
  const [first, second] = fetched.mock.calls.map(([, { body }]) => JSON.parse(`${body}`));
  // The lookaheads ask for a digit, a capital and a small letter among exactly 32 characters.
  // Drawing freely from all 62 would leave out the digits about once in 280 times, so each kind
  // has to be guaranteed for this to hold on every run.
  expect(first.nonce).toMatch(/^(?=.*\d)(?=.*[A-Z])(?=.*[a-z])[\dA-Za-z]{32}$/);
  expect(second.nonce).not.toBe(first.nonce);
});
