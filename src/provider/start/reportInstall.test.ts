/*
 * Checks which status reportInstall sends for a given pair of stored values, and that a second
 * call sends nothing more.
 */
import { expect, test } from "vitest";
import { stored } from "~/platform/__mocks__/preferences";
import { told } from "~/platform/__mocks__/service";
import { reportInstall } from "./reportInstall";

test.each([
  ["a new installation", undefined, undefined, "install", "2.3.6"],
  ["an update", false, "2.3.5", "update", "2.3.6"],
  ["an update of a version that reported none", false, undefined, "update", "2.3.6"],
  ["the same version", false, "2.3.6", undefined, "2.3.6"],
  ["an older version than before", false, "2.10.0", undefined, "2.10.0"],
])("%s is reported once", async (_, isFirstRun, version, status, storedAfter) => {
  if (isFirstRun !== undefined) stored.set("is_first_run", isFirstRun);
  if (version) stored.set("zuvemo_user_version", version);
  await reportInstall();
  await reportInstall();

  expect(told("setAppStatus")).toEqual(status ? [{ status }] : []);
  expect(stored.get("zuvemo_user_version")).toBe(storedAfter);
});
