/*
 * Checks what a change of the PIN reports when requests fail on the way, with the faults set in
 * the sandbox before the calls that meet them.
 */
import { expect, test } from "vitest";
import { lost } from "~/core/Answer";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { PinChange } from "./PinChange";

test.each([
  ["got lost", { drop: "answer" as const }, { data: true }],
  ["failed", { status: 500 }, lost()],
])("a change of the PIN that %s is told as it ended", async (_, fault, answer) => {
  await startApp({ member: "0912345678" });
  await sandbox.fail({ path: "/api/loyalty/user-profile/change-pin", ...fault });
  expect(await new PinChange("258013").to("704816")).toEqual(answer);
});

test.each([
  ["the same PIN is told as done", "704816"],
  ["another one takes its place", "361908"],
])("after a change of which nobody could tell, %s", async (_, next) => {
  await startApp({ member: "0912345678" });
  const change = new PinChange("258013");
  await sandbox.fail({ path: "/api/loyalty/user-profile/change-pin", drop: "answer" });
  // Each of the first two calls uses up one drop: the first while checking the old PIN, the second
  // while checking 704816, which therefore stays among the tried ones.
  await sandbox.fail({ path: "/api/loyalty/auth/verify-pin", drop: true, times: 2 });
  expect(await change.to("704816")).toEqual(lost());
  expect(await change.to(next)).toEqual(lost());
  // Now 704816 proves current and becomes the old PIN, from which 361908 can be set.
  expect(await change.to(next)).toEqual({ data: true });
  expect(await PinRepository.verifyPin(next)).toHaveProperty("data");
});
