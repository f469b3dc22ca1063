import { beforeEach, expect, test, vi } from "vitest";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";

vi.hoisted(() => vi.stubEnv("VITE_ENDPOINT", "https://zu.test"));
const { isLocationAllowed, currentPosition } = vi.hoisted(() => ({
  isLocationAllowed: vi.fn(),
  currentPosition: vi.fn(),
}));
vi.mock("~/platform/service");
vi.mock("~/platform/location", () => ({ isLocationAllowed, currentPosition }));
vi.mock("~/platform/preferences");

import { stored } from "~/platform/__mocks__/preferences";
import { told } from "~/platform/__mocks__/service";
import { GlobalConfig } from "../GlobalConfig";
import { moEngageTrackingUserAttributes, moEngageTrackingUserLogin } from "./engagementProfile";

const signIn = (member: Partial<UserInfoLoyalty>) => {
  GlobalConfig.userInfoLoyalty = { firstName: "An", email: "an@zu.test", ...member } as UserInfoLoyalty;
};

beforeEach(() => {
  vi.resetAllMocks();
  stored.clear();
});

test("the first member on a device gives it the id, every later sign-in is an alias", async () => {
  for (const customerId of [7, 8, 7]) {
    signIn({ customerId });
    await moEngageTrackingUserLogin();
  }
  expect(told("setUniqueId")).toEqual([{ id: "7" }]);
  expect(told("setAlias")).toEqual([{ id: "8" }, { id: "7" }]);
  expect(stored.get("zuvemo_device_has_log_by_mo_engage")).toBe("7");
});

test.each([
  ["Male", "male"],
  ["male", "female"],
  [undefined, "female"],
])("the gender %s is sent as %s", async (gender, sent) => {
  signIn({ gender });
  await moEngageTrackingUserAttributes();
  expect(told("setGender")).toEqual([{ gender: sent }]);
});

test.each([
  ["isn't allowed", false, undefined],
  ["isn't found", true, undefined],
  ["is known", true, { latitude: 10.8, longitude: 106.7 }],
])("a registration is reported when the location %s", async (_, isAllowed, position) => {
  isLocationAllowed.mockResolvedValue(isAllowed);
  if (position) currentPosition.mockResolvedValue(position);
  else currentPosition.mockRejectedValue(new Error("timeout"));
  signIn({ customerId: 7 });
  await moEngageTrackingUserAttributes({ trackRegister: true });

  expect(told("setLocation")).toEqual(position ? [position] : []);
  const properties = { user_name: "An", unique_id: 7, email: "an@zu.test" };
  expect(told("trackEvent")).toEqual([{ name: "Registration Completed", properties }]);
});
