/*
 * Sends an error through the real reporter to the sandbox and reads back what arrived.
 */
import { expect, test } from "vitest";
import { sandbox } from "~/testing/sandbox";
import { reportCrashes, TaggedError } from "./crash";

/** The crash reports that the sandbox received. */
async function reports(): Promise<string> {
  return (await sandbox.requests("/services/crash/")).map(({ body }) => `${body}`).join();
}

test("errors from before the first screen are reported after it, without tokens and phone numbers", async () => {
  let show = () => {};
  const firstScreen = new Promise<void>(resolve => (show = resolve));
  // Not awaited, since it goes on only after show() below; its error listeners are already in
  // place when the call returns.
  void reportCrashes({ dsn: "", sandbox: location.origin, release: "2.3.6", firstScreen });

  const message = 'no answer from https://zu.test/api/order?token=secret to "0912345678", or +84 912 345 678';
  const error = new TaggedError(message, { caller: "0912345678" });
  dispatchEvent(new ErrorEvent("error", { error }));
  show();
  await expect.poll(reports).toContain("no answer from https://zu.test/api/order");
  const report = await reports();
  expect(report).toContain('"caller":"0*****5678"');
  expect(report).toContain("or 0*****5678");
  // A mask keeps only the last four digits, 5678, so 345 before 678 would mean that a number got
  // through, written together or in groups.
  expect(report).not.toMatch(/secret|345 ?678/);
});
