import { expect, test } from "vitest";
import { reportCrashes } from "./crash";

/** The crash reports that the sandbox received. */
async function reports(): Promise<string> {
  const requests: { path: string; body: unknown }[] = await (await fetch("/sandbox/requests")).json();
  return requests
    .filter(({ path }) => path.startsWith("/services/crash/"))
    .map(({ body }) => `${body}`)
    .join();
}

test("errors from before the first screen are reported after it, without what addresses carry", async () => {
  let show = () => {};
  const firstScreen = new Promise<void>(resolve => (show = resolve));
  void reportCrashes({ dsn: "", sandbox: location.origin, release: "2.3.6", firstScreen });

  const error = new Error("no answer from https://zu.test/api/order?token=secret");
  dispatchEvent(new ErrorEvent("error", { error }));
  show();
  await expect.poll(reports, { timeout: 10_000 }).toContain("no answer from https://zu.test/api/order");
  expect(await reports()).not.toContain("secret");
});
