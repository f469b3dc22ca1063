/*
 * Checks that a device's name is cut down to what a header can hold.
 */
import { runInAction } from "mobx";
import { expect, test } from "vitest";
import { GlobalConfig } from "./GlobalConfig";
import { loyaltyHeader } from "./loyaltyRequest";

test("a phone that is named in Chinese can ask as well", async () => {
  runInAction(() => (GlobalConfig.deviceName = "小米 Note 3"));
  // `Headers` would throw on the Chinese letters; the space behind them is trimmed.
  expect(new Headers(await loyaltyHeader()).get("devicename")).toBe("Note 3");
});
