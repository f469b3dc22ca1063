/*
 * Checks when a tapped push or in-app message opens: at once if the home tab is ready, otherwise
 * only when openPendingPush runs what tappedPush has kept. The tests call the registered listeners
 * directly. The snack bar, the voucher page and ProcessNavigation are replaced, and what they are
 * asked to show lands in the one mock, opened.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";

const { opened } = vi.hoisted(() => {
  /** Told of each action, voucher and message that is opened. */
  return { opened: vi.fn() };
});
vi.mock("~/ui/openSignIn", () => ({
  openSignIn(wanted: () => unknown) {
    runInAction(() => (GlobalConfig.userInfoLoyalty = { phone: "0912345678" } as UserInfoLoyalty));
    return wanted();
  },
}));
vi.mock("~/ui/message/AppSnackBar", () => ({ AppSnackBar: { showFlushbar: opened } }));
vi.mock("../voucher/linkToVoucherDetail", () => ({ linkToVoucherDetail: opened }));
vi.mock("./ProcessNavigation", () => ({
  ProcessNavigation: { onHandleAction: opened },
  carryOut: (open: () => unknown) => open(),
}));

import { GlobalConfig } from "~/core/GlobalConfig";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { hear } from "~/platform/__mocks__/service";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { navigator } from "~/ui/navigator/Navigator";
import { followEngagementClicks, openPendingPush } from "./engagementClicks";
import { tappedPush } from "./tappedPush";

followEngagementClicks();
/**
 * The push listener comes first, as followEngagementClicks registers it before the one for in-app
 * messages.
 */
const [tapPush, tapMessage] = hear.mock.calls.map(([, , listener]) => listener);
const mapping = vi.spyOn(VoucherRepository, "mappingVoucher");

beforeEach(() => {
  tappedPush().isHomeReady = true;
  runInAction(() => (GlobalConfig.userInfoLoyalty = undefined));
});

test.each([
  ["a push", tapPush],
  ["a message in the app", tapMessage],
])("%s that is tapped too early opens once, when the home tab is there", async (_, tap) => {
  tappedPush().isHomeReady = false;
  await tap({ type: "linktogame", value: "6" });
  // Only one tap is kept, so this one replaces the first. Its number 7 is read as the text "7",
  // and the blank extraValue becomes "0".
  await tap({ type: "linktogame", value: 7, extraValue: " " });
  expect(opened).not.toHaveBeenCalled();
  openPendingPush();
  openPendingPush();
  expect(opened.mock.calls).toEqual([["linktogame", "7", { extraValue: "0" }]]);
  await tap({});
  expect(opened).toHaveBeenLastCalledWith("", "", { extraValue: "0" });
});

test.each([
  ["given", { data: true as const }, ["12", { myVoucher: true }]],
  ["refused", { refusal: "Hết lượt" }, ["Hết lượt"]],
])("a voucher that is %s to a guest who signs in for it", async (_, answer, expected) => {
  mapping.mockResolvedValue(answer);
  tappedPush().isHomeReady = false;
  await tapPush({ type: "mapping_voucher", value: "12", extraValue: "2" });
  openPendingPush();
  // openPendingPush doesn't wait for what it opens, and mapVoucher is imported on demand, so the
  // outcome has to be polled for.
  await expect.poll(() => opened.mock.calls).toEqual([expected]);
  openPendingPush();
  // The repository gets the extra value first and the voucher's id second, both as numbers. A
  // refused voucher isn't sent again either.
  expect(mapping.mock.calls).toEqual([[2, 12]]);
  expect(navigator.stack).toEqual([]);
});
