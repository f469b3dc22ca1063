/*
 * Drives a wrapped mock through overlapping and later calls; the mock's own record tells dropped
 * calls from those that ran.
 */
import { expect, test, vi } from "vitest";
import { oneAtATime } from "./oneAtATime";

test("a second tap adds nothing until the first one is done, also where that fails", async () => {
  const save = vi.fn(async (name: string) => {
    await Promise.resolve();
    if (name === "first") throw new Error("no room");
  });
  const tap = oneAtATime(save);
  const taps = [tap("first"), tap("second")];
  expect(await Promise.allSettled(taps)).toMatchObject([{ status: "rejected" }, { status: "fulfilled" }]);
  // This gets through only because `finally` clears the flag after the rejection.
  await tap("third");
  expect(save.mock.calls).toEqual([["first"], ["third"]]);
});
