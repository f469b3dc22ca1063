/*
 * Follows the start of the app to where it ends: the shop, a dialog, the maintenance note, the
 * choice of a store or the sign-in. Most tests set up the sandbox first and then call start, which
 * begins a new run, fills the phone's storage and opens "/". The phone's location is replaced
 * where a test depends on it, and the mock is reset after each test.
 */
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import type { Position } from "~/platform/location";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { fillPhone, type PhoneOptions } from "~/testing/fillPhone";
import { newRun } from "~/testing/newRun";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const STORES = "/api/store/get-list-store";
const button = (name: string) => page.getByRole("button", { name, exact: true });
const shop = page.getByRole("tablist").first();
const phoneNumber = page.getByLabelText("Số điện thoại");
const getLocation = vi.spyOn(PermissionRepository, "getLocation");

// Takes back the location that a test set, so the next one doesn't start with it.
afterEach(() => void getLocation.mockReset());

/** Starts the app of a shopper who has used it before. */
async function start(phone: PhoneOptions = {}) {
  newRun();
  await fillPhone(phone, sandbox);
  await openPage("/");
}

test("a back end that is out of reach ends in a dialog that only its buttons close, and the registration stays", async () => {
  await startApp();
  // Drops every request under /api/ until heal is called, as if there were no connection.
  await sandbox.fail({ path: "/api/", drop: true, times: 0 });
  await start();
  const retry = button("Thử lại");
  await expect.element(retry).toBeVisible();
  // Going back must not close the dialog: the retry button is still needed on the next line. As
  // the back end is still away, that retry has to end in the same dialog.
  navigator.back();
  await retry.click();
  await expect.element(retry).toBeVisible();

  await sandbox.heal();
  await retry.click();
  await expect.element(shop).toBeVisible();
  // One request to init is on record after all the retries, so the phone was not registered again.
  expect(await sandbox.requests("/api/index/init")).toHaveLength(1);
  // The stores are asked for again behind the filled home tab, which could otherwise happen in the next test.
  await expect.poll(() => sandbox.requests(STORES)).toHaveLength(2);
});

test("maintenance shows the back end's note and loads no stores", async () => {
  await sandbox.configure({ maintain: "1", maintain_title: "Zu! tạm nghỉ" });
  await start();
  await expect.element(page.getByRole("heading", { name: "Zu! tạm nghỉ" })).toBeVisible();
  // The note is awaited first; only then does an empty record show that the start stopped before
  // the stores.
  expect(await sandbox.requests(STORES)).toEqual([]);
});

test("a newer version is asked for as often as the back end wants, then the shop opens", async () => {
  const release_note = "<b>Nhanh hơn</b><script>alert(1)</script>";
  await sandbox.configure({ requireVersion: "9.0.0", release_note });
  await start();
  await expect.element(page.getByText("Nhanh hơn")).toBeVisible();
  await button("Tiếp tục").click();
  await expect.element(button("Bỏ qua")).toBeVisible();
  // The second run must reach the shop without a tap on any button, so the version is not asked
  // about again.
  await start();
  await expect.element(shop).toBeVisible();
});

test("a required version lets nobody past", async () => {
  await sandbox.configure({ requireVersion: "9.0.0", force_update: 1 });
  await start();
  await expect.element(button("Thoát")).toBeVisible();
  await expect.element(button("Cập nhật")).toBeVisible();
  // Absence is checked last, after the other two buttons have appeared. Checked at once, it would
  // also pass on a page that had not rendered yet.
  expect(button("Tiếp tục").elements()).toEqual([]);
});

test("without a location and without an order, the shopper picks the first store", async () => {
  getLocation.mockResolvedValue(undefined);
  // Opens the page without start, so this test puts nothing on the phone: no order is there from
  // which a store could be taken.
  await openPage("/");
  await button("Đóng").click();
  await page.getByRole("tab", { name: "Miền Bắc" }).click();
  await page.getByRole("button", { name: /Long Biên/ }).click();
  await button("Chọn cửa hàng này").click();
  await expect.element(phoneNumber).toBeVisible();
  // The tags are sent apart from what the page shows, hence the poll. The region has to match the
  // tab picked above: Miền Bắc gives North.
  const tags = async () => (await sandbox.requests("/services/push/addTags")).map(({ body }) => body);
  await expect.poll(tags).toContainEqual(expect.objectContaining({ region: "North" }));
});

test("a member who is signed out while the phone looks for its position stays at the sign-in", async () => {
  // Keeps the promise's resolve function, so the test decides when the position arrives. The empty
  // function is replaced at once, since a promise runs its executor immediately.
  let find = (_: Position) => {};
  getLocation.mockReturnValue(new Promise(resolve => (find = resolve)));
  const refusal = { message: { statusCode: 401, succeeded: false } };
  await sandbox.fail({ path: "/api/loyalty/user-profile/info", status: 401, body: refusal });
  await start({ member: "0912345678" });
  // The sign-in must be there before the position is found; this order is the case under test. The
  // start that still waits for the position may not open the shop over it afterwards.
  await expect.element(phoneNumber).toBeVisible();

  find({ latitude: 10.7769, longitude: 106.7009 });
  // Long enough for a page that must not come.
  await new Promise(resolve => setTimeout(resolve, 2000));
  expect(shop.elements()).toEqual([]);
});
