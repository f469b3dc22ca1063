/*
 * Signs members in by writing to `GlobalConfig`, runs the profile functions and checks which calls
 * reached the engagement service. The location functions are mocked, so each test decides whether
 * a position is allowed, found, refused or never comes. The mocked preferences in `stored` carry
 * the profile's owner from one sign-in to the next, and are emptied before each test.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";

const { isLocationAllowed, currentPosition } = vi.hoisted(() => ({
  isLocationAllowed: vi.fn(),
  currentPosition: vi.fn(),
}));
vi.mock("~/platform/location", () => ({ isLocationAllowed, currentPosition }));

import { stored } from "~/platform/__mocks__/preferences";
import { tell, told } from "~/platform/__mocks__/service";
import { GlobalConfig } from "../GlobalConfig";
import {
  moEngageLogout,
  moEngageTrackingUserAttributes,
  moEngageTrackingUserLogin,
} from "./engagementProfile";

const signIn = (member: Partial<UserInfoLoyalty>) => {
  GlobalConfig.userInfoLoyalty = { firstName: "An", email: "an@zu.test", ...member } as UserInfoLoyalty;
};

/** How the service was told who the member is. */
const identifications = () =>
  tell.mock.calls
    .filter(([, call]) => ["setUniqueId", "setAlias", "logout"].includes(call))
    .map(([, call, body]) => [call, body?.id]);

// The reset also drops the answers set by earlier tests. A test that sets none gets undefined from
// `isLocationAllowed`, which counts as not allowed, so no position is looked for.
beforeEach(() => {
  vi.resetAllMocks();
  stored.clear();
});

test("a profile stays its member's until they sign out or another one signs in", async () => {
  for (const customerId of [7, 7, 8]) {
    signIn({ customerId });
    await moEngageTrackingUserLogin();
  }
  await moEngageLogout();
  await moEngageTrackingUserLogin();
  // The first sign-in of 7 finds no owner, so nobody is logged out; the second only sets the
  // alias. Member 8 ends the profile of 7 first. After the explicit logout the owner is forgotten,
  // so 8 gets a unique id again without a further logout.
  expect(identifications()).toEqual([
    ["setUniqueId", "7"],
    ["setAlias", "7"],
    ["logout", undefined],
    ["setUniqueId", "8"],
    ["logout", undefined],
    ["setUniqueId", "8"],
  ]);
  // The owner's key comes last because the logout removed it and the last sign-in added it anew.
  expect([...stored]).toEqual([
    ["zuvemo_7", "7"],
    ["zuvemo_8", "8"],
    ["zuvemo_device_has_log_by_mo_engage", "8"],
  ]);
});

test("a member without a customer id is not made known", async () => {
  signIn({ customerId: undefined });
  await moEngageTrackingUserLogin();
  expect(tell).not.toHaveBeenCalled();
});

test.each([
  ["Male", ["male"]],
  ["FEMALE", ["female"]],
  ["other", []],
  [undefined, []],
])("the gender %s is sent as %j", async (gender, sent) => {
  signIn({ gender });
  await moEngageTrackingUserAttributes();
  expect(told("setGender")).toEqual(sent.map(gender => ({ gender })));
});

// A failed search for the position must cost only the location: the registration is still
// reported.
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

test("a phone that takes long to find itself keeps the attributes for five seconds", async () => {
  vi.useFakeTimers();
  isLocationAllowed.mockResolvedValue(true);
  currentPosition.mockReturnValue(new Promise(() => {}));
  signIn({ customerId: 7 });
  // Not awaited yet, because the promise can't settle before the fake clock is moved on.
  const sent = moEngageTrackingUserAttributes();
  await vi.advanceTimersByTimeAsync(4999);
  // The position is awaited before the first attribute is sent, so at 4999 ms the service has
  // heard nothing.
  expect(tell).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  await sent;
  vi.useRealTimers();
  expect(told("setEmail")).toEqual([{ email: "an@zu.test" }]);
});
