/*
 * Tests the card repository with only the HTTP post replaced, so the API client and the readers
 * run for real. Each case first fakes an answer with HTTP status 200, whose body alone says
 * success or error, then checks what the repository makes of it.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { wordsOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import { http } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { UserStatus } from "~/model/start/UserStatus";
import { CardRepository } from "./CardRepository";

// `emailValidation` calls this global on each refusal, so it has to exist here.
vi.stubGlobal("reportError", vi.fn());
const answer = (message: unknown, status = "error") =>
  vi.spyOn(http, "post").mockResolvedValue({
    status: 200,
    body: JSON.stringify({ APIVer: 2, status, message }),
    headers: {},
    request: { url: "", headers: {} },
  });

beforeEach(() => {
  GlobalConfig.userStatus = new UserStatus(new JsonReader({ apiclientid: 1, token: "t", sign: "s" }));
});

// Both fields together give `tel_customer_exist`, one alone gives its own text, and `{}` or 7
// falls back to `lost().failure`.
test.each([
  ["this_email_available_already!!!", "the_email_already_used"],
  ["email: the_email_already_used", "the_email_already_used"],
  ["closed", "closed"],
  [{ telInput: "tel", customerId: "id" }, "tel_customer_exist"],
  [{ telInput: "tel" }, "tel"],
  [{ customerId: "id" }, "id"],
  [{}, "some_thing_wrong"],
  [7, "some_thing_wrong"],
])("a holder who is refused with %j reads %s", async (message, words) => {
  answer(message);
  expect(wordsOf(await CardRepository.emailValidation({}, "0912345678"))).toBe(words);
});

// A plain text has no `virtual_card`, so the change still counts as done, without a card.
test.each([
  [{ customerId: 100007, virtual_card: "880000100007" }, "880000100007"],
  ["update_successfully", undefined],
])("a holder who is accepted with %j has the card %s", async (message, virtualCard) => {
  answer(message, "success");
  expect(await CardRepository.updateInformation({})).toEqual({ data: { virtualCard } });
});

// Type "2" turns the value "50" into -50 points.
test.each([
  ["", []],
  [[{ date: "1700000000", value: "50", type: "2" }], [{ date: 1_700_000_000, points: -50, storeName: "" }]],
])("the history %j is read", async (message, history) => {
  answer(message, "success");
  expect(await CardRepository.getHistoryLumoPoints()).toEqual(history);
});
