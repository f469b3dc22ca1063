/*
 * Checks that events logged before create are held back, then sent right after it.
 */
import { expect, test, vi } from "vitest";

test("what comes before the service is there is measured once it is, in its order", async () => {
  // The queue lives in the module and create ends it for good, so a fresh copy is loaded.
  vi.resetModules();
  const { attribution } = await import("./attribution");
  const { tell } = await import("./__mocks__/service");
  attribution.logEvent("first");
  attribution.logEvent("second", { a: 1 });
  expect(tell).not.toHaveBeenCalled();
  attribution.create({ devKey: "k", inviteTemplate: "t", customDomain: "d" });
  attribution.logEvent("third");
  const told = tell.mock.calls.map(([, call, { name }]) => name ?? call);
  expect(told).toEqual(["create", "first", "second", "third"]);
});
