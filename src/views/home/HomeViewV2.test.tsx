/*
 * Opens the whole home page in different states of the shopper: with a store that changes, as a
 * member who hasn't given consent, and without a store. Each test starts the app itself, because
 * the start takes the store or the member, and changes the global state before the page opens.
 * Requests are checked through the record that the sandbox keeps.
 */
import { runInAction } from "mobx";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { ListStore } from "~/provider/store/ListStore";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";

const button = (name: string | RegExp) => page.getByRole("button", { name });
const BANNERS = "/api/catalog/get-banner-by-store";
const MEMBER_PRICES = "/api/order2/listProductByMemberPrice";
const BUTTONS = "/api/home-button/get-list";

test("another store's offers are each asked for once", async () => {
  await startApp({ store: 1 });
  await openPage("/home");
  const askedFor = async (path: string) => (await sandbox.requests(path)).map(({ body }) => body);
  await expect.element(page.getByRole("heading", { name: "Gợi ý cho Quý khách" })).toBeVisible();
  // The requests for the first store must all have arrived before the record is cleared. A late
  // one would otherwise be counted with those for the second store.
  for (const path of [BANNERS, MEMBER_PRICES, BUTTONS])
    await expect.poll(() => askedFor(path)).toHaveLength(1);
  await sandbox.forgetRequests();
  await read(ListStore).saveStoreID(2);

  await expect.poll(() => askedFor(BANNERS)).toEqual([{ storeID: "2", platform: "1" }]);
  // Store 2 goes by two numbers: the banners take its id as the string "2", the member prices take
  // 1102, and the buttons take both.
  const forStore = { store: 1102 };
  await expect.poll(() => askedFor(MEMBER_PRICES)).toEqual([expect.objectContaining(forStore)]);
  await expect.poll(() => askedFor(BUTTONS)).toEqual([{ sitecode: 1102, storeID: 2 }]);
});

test("who hasn't agreed to the use of personal data is asked once, and the answer counts when it is recorded", async () => {
  await startApp({ member: "0356789012" });
  // Cleared before the page opens, so that what an earlier dialog stored can't keep this one from
  // showing.
  await StorageManager.clearStorageByKey("showConsentDialog");
  await openPage("/home");
  await page.getByRole("link", { name: "Thông báo xử lý dữ liệu cá nhân" }).click();
  await expect.element(page.getByText("Tôi đồng ý để Zu! xử lý dữ liệu")).toBeVisible();
  await button("Quay lại").click();

  // Set only now, so the page itself loads normally and just the recording of the answer fails.
  await sandbox.fail({ path: "/api/loyalty/user-profile/consent", status: 500 });
  await button(/^Đồng ý$/).click();
  await expect.element(page.getByText("Đã có lỗi xảy ra. Vui lòng thử lại sau.")).toBeVisible();
  // The tap alone must not count: after the failed request the consent in memory is still false.
  expect(GlobalConfig.userInfoLoyalty?.isAcceptConsent).toBe(false);
});

test("who has no store yet is led to one, also from the search", async () => {
  await startApp();
  // -1 stands for no store. It is set after the start, which could set a store of its own, and
  // before the page draws.
  runInAction(() => (GlobalConfig.storeId = -1));
  await openPage("/home");
  await expect.element(page.getByText("Quý khách vui lòng chọn cửa hàng")).toBeVisible();
  await button("Quý khách muốn tìm gì hôm nay?").click();
  await expect.element(page.getByRole("heading", { name: "Chọn cửa hàng" })).toBeVisible();
});
