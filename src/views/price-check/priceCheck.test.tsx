/*
 * Walks through the price check in a real browser page, from the introduction to the price, a
 * notice or the thanks for a photo. `startApp` sets up the app, and `sandbox` stands for the back
 * end: it can fail or delay a path and lists the requests it got. Positions, permissions and the
 * platform are replaced by spies, mostly before the page that reads them opens. Buttons and texts
 * are found by their Vietnamese wording, so a changed translation can break a test.
 */
import { Capacitor, registerPlugin } from "@capacitor/core";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { ConnectivityService } from "~/core/ConnectivityService";
import { read } from "~/core/read";
import { leaveAndComeBack } from "~/platform/leaveAndComeBack";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { CheckPriceProductProvider } from "~/provider/price-check/CheckPriceProductProvider";
import { film } from "~/testing/film";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";

const APPLES = "8936000011017";
const NOT_SOLD = "4006381333931";
const IN_TAN_PHU = { latitude: 10.8017, longitude: 106.6183 };
/**
 * 0.009 degrees further north at the same longitude. With about 111 km to a degree, that is 1 km,
 * the distance the message is expected to show.
 */
const BEFORE_TAN_PHU = { latitude: 10.8107, longitude: 106.6183 };

test("who stands in a store learns what a product costs there", async () => {
  // On a small phone, the codes are cut out of the picture larger.
  await page.viewport(390, 640);
  await startApp({ store: 11 });
  await film(APPLES);
  // Replaces the repository's method, not `findPosition`, so the position still goes through the
  // provider's `place`.
  const locate = vi.spyOn(PermissionRepository, "getLocation").mockResolvedValue(BEFORE_TAN_PHU);
  await openPage("/check-price-intro-view");
  await page.getByRole("button", { name: "Quét mã ngay" }).click();

  // The exact match matters: the message about the distance contains the store's name as well.
  const choose = async (store: string) => {
    await page.getByText(store, { exact: true }).click();
    await page.getByRole("button", { name: "Chọn cửa hàng này" }).click();
  };
  await choose("Zu! Tân Phú");
  // The first choice is refused, with the distance from the mocked position.
  await expect.element(page.getByText(/Zu! Tân Phú: 1 km/)).toBeVisible();
  await page.getByRole("button", { name: "Đồng ý" }).click();
  // The shopper has gone in.
  locate.mockResolvedValue(IN_TAN_PHU);
  // The same store is chosen again, without reopening the page. `enterStore` must fetch the
  // position anew, or the old one would still be 1 km away.
  await choose("Zu! Tân Phú");

  await expect.element(page.getByRole("heading", { name: "Táo Fuji 1 kg" })).toBeVisible();
  await expect.element(page.getByText("85,000đ")).toBeVisible();
  await expect.element(page.getByText("69,000đ")).toBeVisible();
  const { latitude: lat, longitude: lng } = IN_TAN_PHU;
  // Two stores are sent: 11 is the one the app was started with, and `inStoreId`, a string here,
  // is the one the shopper stands in. The coordinates must be those of the second position.
  const place = { storeId: 11, lat, lng, inStoreId: "10" };
  // An array must match in length too, so a second request for the product would fail the test.
  expect(await sandbox.requests("/api/product/get-product-detail")).toMatchObject([
    { body: { ...place, langId: 4, barCode: APPLES, competitorName: null } },
  ]);
});

test("who allows the location in the phone's settings goes on to the stores", async () => {
  await startApp();
  const phone = vi.spyOn(Capacitor, "isNativePlatform").mockReturnValue(true);
  // Gives the plugin an `openAndroid` that does nothing, so the button for the settings works in a
  // browser.
  registerPlugin("NativeSettings", { web: { openAndroid: async () => {} } });
  const permission = vi.spyOn(window.navigator.permissions, "query");
  permission.mockResolvedValue({ state: "denied" } as PermissionStatus);
  const locate = vi.spyOn(PermissionRepository, "getLocation").mockResolvedValue(undefined);
  await openPage("/check-price-intro-view");
  await page.getByRole("button", { name: "Quét mã ngay" }).click();
  await page.getByRole("button", { name: "Mở cài đặt" }).click();
  // The dialog must have gone before the shopper returns, so that the stores appear because of the
  // return.
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
  // Permission and position change before `leaveAndComeBack`, so that the app finds the new state
  // when it returns.
  permission.mockResolvedValue({ state: "granted" } as PermissionStatus);
  locate.mockResolvedValue(IN_TAN_PHU);
  leaveAndComeBack();
  await expect.element(page.getByRole("heading", { name: "Chọn cửa hàng" })).toBeVisible();
  // Put back so that later tests run with the real platform and permissions.
  phone.mockRestore();
  permission.mockRestore();
});

test("a member may check prices from anywhere, however late the back end says so", async () => {
  const path = "/api/product/get-status-checkprice";
  // Set before the app starts, so that the first request for the config already meets the failure.
  await sandbox.fail({ path, status: 500 });
  await startApp({ member: "0912345678" });
  await film(APPLES);
  vi.spyOn(PermissionRepository, "getLocation").mockResolvedValue(IN_TAN_PHU);
  // The next answer comes, but 3 seconds late, so `enterStore` has to wait for it.
  await sandbox.fail({ path, delay: 3000 });
  await openPage("/check-price-intro-view");
  // Waits until the first request has failed. Otherwise the config might still be loading when the
  // store is chosen, and the second request wouldn't be tested.
  await expect.poll(() => read(CheckPriceProductProvider).config.status).toBe("error");
  await page.getByRole("button", { name: "Quét mã ngay" }).click();
  // The position is in another store than the one chosen, so it takes the back end's permission to
  // go on.
  await page.getByText("Zu! Thủ Đức", { exact: true }).click();
  await page.getByRole("button", { name: "Chọn cửa hàng này" }).click();
  await expect.element(page.getByRole("heading", { name: "Táo Fuji 1 kg" })).toBeVisible();
});

test.each([
  ["a phone without a camera leads to", true],
  ["a browser without one leads at once to", false],
])("%s the field for the barcode", async (_, isPhone) => {
  vi.spyOn(Capacitor, "isNativePlatform").mockReturnValue(isPhone);
  // The camera fails in both cases. On a phone `openCamera` first offers the settings; in a
  // browser it goes straight to the scanner, whose fault opens the field.
  vi.spyOn(window.navigator.mediaDevices, "getUserMedia").mockRejectedValue(
    new DOMException("no camera", "NotFoundError"),
  );
  vi.spyOn(PermissionRepository, "getLocation").mockResolvedValue(IN_TAN_PHU);
  await startApp();
  await openPage("/check-price-intro-view");
  await page.getByRole("button", { name: "Quét mã ngay" }).click();
  await page.getByText("Zu! Tân Phú", { exact: true }).click();
  await page.getByRole("button", { name: "Chọn cửa hàng này" }).click();
  // Only the phone shows this dialog. Its button gives the answer `"instead"`, with which
  // `openCamera` carries on.
  if (isPhone) await page.getByRole("dialog").getByRole("button", { name: "Nhập mã vạch" }).click();

  await page.getByRole("textbox", { name: "Nhập mã vạch" }).fill(APPLES);
  await page.getByRole("button", { name: "Xác nhận" }).click();
  await expect.element(page.getByRole("heading", { name: "Táo Fuji 1 kg" })).toBeVisible();
});

test("what isn't sold can be shown to the chain", async () => {
  await startApp();
  await film(APPLES);
  await openPage("/check-price-result-view", { barcode: NOT_SOLD });
  await page.getByRole("button", { name: "Chụp ảnh sản phẩm" }).click();
  // Sent without a photo first, to see the message that asks for one.
  await page.getByRole("button", { name: "Gửi" }).click();
  await expect.element(page.getByText("Vui lòng chụp ảnh sản phẩm trước khi gửi.")).toBeVisible();
  // The result page beneath has a button of the same name, so the last one is the shutter.
  await page.getByRole("button", { name: "Chụp ảnh sản phẩm" }).last().click();
  // Taking the photo is asynchronous. Sending before this button appears could meet an empty
  // `photo` again.
  await expect.element(page.getByRole("button", { name: "Chụp lại" })).toBeVisible();
  await page.getByRole("button", { name: "Gửi" }).click();
  await expect.element(page.getByRole("heading", { name: "Cảm ơn Quý khách!" })).toBeVisible();
  const [{ body }] = await sandbox.requests("/api/product/feedback-not-sell");
  expect(body).toMatchObject({ barcode: NOT_SOLD, photo: { type: "image/jpeg" } });
});

// The first text belongs to the `notFound` case. The second is a product's title, which may show
// from the detail before the outcome is there.
test.each([
  ["8936000099998", "Không tìm thấy sản phẩm. Vui lòng kiểm tra lại mã vạch."],
  ["8936000071035", "Bình giữ nhiệt Nomikao 500 ml"],
])("the code %s is answered with: %s", async (barcode, answer) => {
  await startApp();
  await openPage("/check-price-result-view", { barcode });
  await expect.element(page.getByText(answer)).toBeVisible();
});

test("a check without a connection can be tried again", async () => {
  await startApp();
  // Both are needed: the failed request puts the check into its error state, and being offline
  // chooses which reason is shown.
  await sandbox.fail({ path: "/api/product/get-product-detail", status: 500 });
  // This is the browser's `navigator`, as the app's own isn't imported here.
  const online = vi.spyOn(navigator, "onLine", "get").mockReturnValue(false);
  // Has the service take in the mocked state before the page reads `isOffline`.
  await read(ConnectivityService).check();
  await openPage("/check-price-result-view", { barcode: APPLES });
  await expect.element(page.getByText(/Không có kết nối mạng/)).toBeVisible();
  online.mockRestore();
  // The whole note is the button, so its name includes the title. Pressing it loads the same
  // `PriceCheck` again, and this time the request succeeds.
  await page.getByRole("button", { name: /Chạm để thử lại/ }).click();
  await expect.element(page.getByRole("heading", { name: "Táo Fuji 1 kg" })).toBeVisible();
});
