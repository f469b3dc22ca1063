/*
 * Checks that nothing a member began reaches the account of the next one who signs in. Each test
 * first records what the app knows when `NEXT` alone has used it, then starts anew as another
 * member, holds back an answer in the sandbox and signs `NEXT` in meanwhile. Afterwards either the
 * app's knowledge must equal that record, or the request that would have followed must never have
 * been sent.
 */
import { beforeEach, expect, test, vi } from "vitest";

// Vitest lifts this above the imports, so the modules loaded below already get it. What waits for
// the first page goes on at once, since no page is drawn here.
vi.mock("../start/firstPageShown", () => ({ firstPageFilled: async () => {} }));

import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { wait } from "~/core/wait";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { UserStatus } from "~/model/start/UserStatus";
import { readVoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { stored } from "~/platform/__mocks__/preferences";
import { savedMember } from "~/repository/member/savedMember";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import type { Fault } from "../../../sandbox/core/Faults";
import { describeVoucher, vouchers } from "../../../sandbox/voucher/vouchers";
import { AddressProvider } from "../address/AddressProvider";
import { saveAddress } from "../address/saveAddress";
import { UserStateProvider } from "../member/UserStateProvider";
import { NotificationProvider } from "../notification/NotificationProvider";
import { ProfileForm } from "../profile/ProfileForm";
import { refreshMember } from "../profile/refreshMember";
import { takeContact } from "../profile/takeContact";
import { PERSONAL, updateProfile } from "../profile/updateProfile";
import { syncMember } from "../start/syncMember";
import { addToCart } from "../voucher/addToCart";
import { exchangePoints } from "../voucher/exchangePoints";
import { signInMember } from "./signInMember";

const [ONE, NEXT, UNVERIFIED] = ["0912345678", "0987654321", "0356789012"];
const PROFILE = "/api/loyalty/user-profile/info";

/**
 * The record to compare with, taken anew before each test.
 */
let own: unknown;

/** What the app knows of who is signed in, on the screen and for the next start. */
async function known() {
  const [{ listAddress }, { unread }] = [read(AddressProvider), read(NotificationProvider)];
  // Waits for both lists, so that two snapshots never differ merely because one was taken too
  // early.
  await Promise.all([listAddress.get(), unread.get()]);
  return {
    profile: GlobalConfig.userInfoLoyalty,
    kept: await savedMember.fetchUserInfo(),
    address: read(AddressProvider).currentAddress,
    unread: unread.data,
    hasFingerprint: read(UserStateProvider).isBiometricEnabled,
  };
}

beforeEach(async () => {
  await startApp({ member: NEXT });
  own = await known();
});

/**
 * Nobody is signed out first, so the work of the member before is still under way when the token
 * and profile change.
 */
async function signInNext() {
  const { registration, username, profile } = await sandbox.signIn(NEXT);
  GlobalConfig.setUserStatus(new UserStatus(new JsonReader(registration)));
  await signInMember({ access_token: registration.token, user_profile: profile }, username);
}

// The fault names the request that is held back. The last column is the member who starts, `ONE`
// unless given.
test.each<[string, Fault, () => unknown, string?]>([
  ["profile", { path: PROFILE }, () => refreshMember()],
  ["new phone number", { path: PROFILE, status: 500 }, () => takeContact({ phone: "0999999999" })],
  ["missing tick", { path: PROFILE }, syncMember, UNVERIFIED],
  ["read notifications", { path: "/api/notifications/add-number-total" }, markAllRead],
  ["changed address", { path: "/api/loyalty/edit-address" }, changeAddress],
])(
  "what comes of a member's %s after the next one's sign-in stays theirs",
  async (_, fault, change, member = ONE) => {
    await startApp({ member });
    // Called for its loading: `changeAddress` needs a current address to have something to save.
    await known();
    // The answer takes 150 ms and the sign-in starts after 30, so the request goes out as one
    // member's and is meant to be answered as the other's.
    await sandbox.fail({ delay: 150, ...fault });
    const changed = change();
    // Until it is on its way.
    await wait(30);
    await signInNext();
    await changed;
    // Longer than the delay, to let anything that follows a late answer show itself.
    await wait(200);
    expect(await known()).toEqual(own);
  },
);

function changeAddress() {
  const { currentAddress: address } = read(AddressProvider);
  return address && saveAddress({ ...address, street: "14 Nguyễn Sơn" });
}

function markAllRead() {
  return read(NotificationProvider).resetTotalNumberNotifications();
}

/** Each asks for one thing first, and would then change another. */
test.each<[string, string, () => unknown, string]>([
  ["new address", "order2/geo-coding", addAddress, "loyalty/store-address"],
  ["business", "loyalty/user-profile/update-info", registerBusiness, "loyalty/registration/b-to-b"],
  [
    "exchange",
    "loyalty/exchange-voucher/get-coupon-history",
    () => exchangePoints({ campaignId: 501, campaignName: "", point: 0 }),
    "loyalty/exchange-voucher/create-coupon",
  ],
  ["voucher", "loyalty/cart/view", () => addToCart(voucher), "loyalty/cart/save"],
])("a member's %s is no matter of the next one's", async (_, late, change, changed) => {
  await startApp({ member: ONE });
  await known();
  // Long enough for the whole sign-in to fit in before the first answer.
  await sandbox.fail({ path: `/api/${late}`, delay: 1500 });
  const made = change();
  // The first request must have arrived before the member changes. Otherwise the action might
  // begin as the next one's.
  await expect.poll(() => sandbox.requests(`/api/${late}`)).not.toEqual([]);
  await signInNext();
  await made;
  expect(await sandbox.requests(`/api/${changed}`)).toEqual([]);
});

/**
 * Set after the table that uses it, which works because the table wraps it in a function that runs
 * later.
 */
const voucher = readVoucherLoyalty(new JsonReader(describeVoucher(vouchers[0], "vi", true)));

function addAddress() {
  const { currentAddress: address } = read(AddressProvider);
  // Without an id the address is a new one and goes to "store-address" rather than "edit-address".
  return address && saveAddress({ ...address, id: undefined });
}

async function registerBusiness() {
  const form = new ProfileForm(PERSONAL);
  // Filled from the profile first, so that the business values come on top of the member's own.
  form.fill(GlobalConfig.userInfoLoyalty as UserInfoLoyalty);
  form.switchBusiness(true);
  form.setValues({ value: "office", businessAddress: "12 Nguyễn Sơn", b2bAuthorizer: "Hà" });
  await updateProfile(form, "");
}

test("a fingerprint of who was never signed out stands for no other member's PIN", async () => {
  await startApp({ member: ONE });
  // Written straight to storage, as a setting that the member before left behind.
  stored.set("zuvemo_biometricStatus", true);
  await signInNext();
  expect(await known()).toEqual(own);
});
