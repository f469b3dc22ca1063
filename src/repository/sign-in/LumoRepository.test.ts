/*
 * Checks what the shop's login by phone and one-time code sends, how long it waits and how it
 * reads the answers. A stubbed fetch stands in for the back end, so the real mainApi runs between
 * the repository and the request. Logged events and reported errors are checked along with the
 * result.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { lost, wordsOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import { codeRefusals } from "~/model/sign-in/ShopCodeAnswer";
import type { UserStatus } from "~/model/start/UserStatus";
import { told } from "~/platform/__mocks__/service";
import { LumoRepository } from "./LumoRepository";

const fetched = vi.fn<(url: string, init: RequestInit) => Promise<Response>>();
vi.stubGlobal("fetch", fetched);
const reportError = vi.fn();
vi.stubGlobal("reportError", reportError);
/**
 * The body of a Response can be read once, so one call of this serves one request; a test that
 * asks again must call it again.
 */
const answerWith = (body: unknown) => fetched.mockResolvedValue(new Response(JSON.stringify(body)));

// These values come back in the expected requests: the first three in the URL, and the store id as
// the text "12".
beforeEach(() => {
  GlobalConfig.userStatus = { apiclientid: 1, token: "t", sign: "s" } as UserStatus;
  GlobalConfig.storeId = 12;
  answerWith({ status: "success", message: { success: true } });
});

// The bodies are compared as text, so the order of their fields counts too.
test.each<[string, () => Promise<unknown>, string, number]>([
  [
    "asking for a code",
    () => LumoRepository.requestOTP("0912345678"),
    '{"storeID":"12","phone":"0912345678","type":"phone_validation"}',
    30_000,
  ],
  [
    "a code",
    () => LumoRepository.validateOTP("123456", "0912345678"),
    '{"phone":"0912345678","type":"otp_validation","otp":"123456"}',
    60_000,
  ],
  [
    "a code that removes the account",
    () => LumoRepository.validateOTP("123456", "0912345678", true),
    '{"phone":"0912345678","type":"otp_validation_delete","otp":"123456"}',
    60_000,
  ],
])("%s is sent as the back end reads it, and given up in time", async (_, ask, body, patience) => {
  const timeout = vi.spyOn(AbortSignal, "timeout");
  await ask();
  // Takes the first recorded call, so calls of earlier tests must have been cleared by then.
  const [[url, init]] = fetched.mock.calls;
  expect(url).toBe("https://zu.test/api/login/phone-validation?apiclientid=1&token=t&sign=s&platform=1");
  expect(init).toMatchObject({ body, headers: { "Content-Type": "application/json" } });
  expect(timeout).toHaveBeenCalledExactlyOnceWith(patience);
});

// Each row has the answer, the expected result, the logged status names and the number of reported
// errors. An account_removed of 0 still means removed, since just null or a missing mark counts as
// sent. A removed account is neither logged nor reported.
test.each([
  ["sent", { status: "success", message: { success: true } }, { data: "sent" }, ["otp_success"], 0],
  ["sent in a word", { status: "success", message: "otp_sent" }, { data: "sent" }, ["otp_success"], 0],
  [
    "not sent to a removed account, whatever its mark",
    { status: "success", message: { account_removed: 0 } },
    { data: "removed" },
    [],
    0,
  ],
  [
    "refused, even in the words of a success",
    { status: "error", message: "success" },
    { refusal: "success" },
    [" otp_fail"],
    1,
  ],
  ["lost with an answer that can't be read", { message: "?" }, lost(), [" otp_fail"], 1],
])("a code is %s", async (_, answer, request, events, reports) => {
  answerWith(answer);
  expect(await LumoRepository.requestOTP("0912345678")).toEqual(request);
  // Events without values add nothing to the list, so a row with no status names expects it empty.
  expect(told("logEvent").flatMap(event => (event as { values?: object }).values ?? [])).toEqual(
    events.map(status_name => ({ status_name })),
  );
  expect(reportError).toHaveBeenCalledTimes(reports);
});

// A message that contains wrong_otp or otp_expired is cut down to that word before its text is
// looked up. "otp_exprired" contains neither, so it is passed on whole and still finds the words
// for an expired code. "otp_locked" comes back unchanged, and a message that isn't a text gets the
// general words.
test.each([
  ["the wrong_otp was given", "lx_wrongOTP"],
  ["the otp_expired", "lx_OTP_expired"],
  ["otp_exprired", "lx_OTP_expired"],
  ["please try again", "lx_have_error"],
  ["otp_locked", "otp_locked"],
  [["no text"], "some_thing_wrong"],
])("a code that is refused with %j has words for the shopper", async (message, key) => {
  answerWith({ status: "error", message });
  expect(wordsOf(await LumoRepository.validateOTP("123456", "0912345678"), codeRefusals)).toBe(key);
});
