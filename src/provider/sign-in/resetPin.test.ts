/*
 * Checks how resetPin tells a refused code from one that was used up by a try whose answer got
 * lost.
 */
import { expect, test } from "vitest";
import { dataOf } from "~/core/Answer";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { resetPin } from "./resetPin";

test("a PIN that was set without an answer is told as set at the next try", async () => {
  await startApp();
  const username = "zu100001";
  const proof = { username, securityQuestion: "2", securityAnswer: "Kim Đồng" };
  const code = `${dataOf(await PinRepository.pinResetRequestBySecurityQuestion(proof))}`;
  const pin = "739150";
  expect(await resetPin({ username, pin, code: "too old" })).toBe(false);
  // This code was never left unanswered, so its refusal must not set off a trial sign-in, as a
  // wrong PIN costs a try.
  expect(await sandbox.requests("/api/loyalty/auth/token")).toEqual([]);

  await sandbox.fail({ path: "/api/loyalty/recovery", drop: "answer" });
  expect(await resetPin({ username, pin, code })).toBe(false);
  // The code is refused as used up, but it is among the unanswered ones and the new PIN signs in,
  // so the reset counts as done.
  expect(await resetPin({ username, pin, code })).toBe(true);
});
