/*
 * Tests the account tab and the pages around it in a running app, with the sandbox as the back
 * end. The tests cover signing out, recovering from failed requests, the change from one member to
 * another, the pages closed to guests, the developer page and biometrics. Most of them check what
 * is on the screen; where that can't tell enough, they also look at the recorded requests and the
 * app's own state.
 */
import { BiometricAuth, BiometryType } from "@aparajita/capacitor-biometric-auth";
import { expect, onTestFinished, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { whenAllLoaded } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { UserStateProvider } from "~/provider/member/UserStateProvider";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { ProcessNavigation } from "~/views/navigation/ProcessNavigation";

/**
 * A string matches part of a name too, so "Đã xác nhận" also finds "2 Đã xác nhận". Where a count
 * matters, the test has to name it.
 */
const button = (name: string | RegExp) => page.getByRole("button", { name });

test("a member finds their orders, and signs out", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/home", { tab: 4 });
  await expect.element(page.getByText("Nguyễn Thu Hà")).toBeVisible();
  await expect.element(page.getByText("0912-345-678")).toBeVisible();
  // The status that was pressed must be the tab that is selected on the page of orders, not merely
  // the first one.
  await button(/^Đang chuẩn bị/).click();
  await expect
    .element(page.getByRole("tab", { name: "Đang chuẩn bị" }))
    .toHaveAttribute("aria-selected", "true");
  await button("Quay lại").last().click();

  // The failure holds for one request. The first sign-out leaves the member signed in with a
  // message, and the second goes through without the sandbox being reset.
  await sandbox.fail({ path: "/api/logout/index", status: 500 });
  await button("Đăng xuất").click();
  await button("Đồng ý").click();
  await expect.element(page.getByText("Chưa thể đăng xuất.")).toBeVisible();
  await expect.element(page.getByText("Nguyễn Thu Hà")).toBeVisible();

  await button("Đăng xuất").click();
  // The last match is taken, in case the dialog of the first attempt is still in the document.
  await button("Đồng ý").last().click();
  await expect.element(page.getByText("Nguyễn Thu Hà")).not.toBeInTheDocument();
  await expect.element(button("Đăng nhập / Đăng ký").last()).toBeVisible();
});

test("what the account couldn't show is there when the member comes back to it", async () => {
  await startApp({ member: "0912345678" });
  // Orders, points and the receipt check all fail at the first visit, so each of them has to be
  // asked for again on the return.
  for (const path of ["/api/order2/count-order", "/api/card/getLumoPoint", "/api/qrcode/billcheck"])
    await sandbox.fail({ path, status: 500 });
  await openPage("/home", { tab: 4 });
  // Waits until the failing request was really made. Leaving the tab earlier could spend the
  // failure on the second visit.
  await expect.poll(() => sandbox.requests("/api/qrcode/billcheck")).toHaveLength(1);
  await expect.element(button("Đã xác nhận")).toBeVisible();
  // Going to another tab and back is what makes the account load again. The count, the points and
  // the receipt button then appear.
  await page.getByRole("tab", { name: "Danh mục" }).click();
  await page.getByRole("tab", { name: "Tài khoản" }).click();
  await expect.element(button("2 Đã xác nhận")).toBeVisible();
  await expect.element(page.getByText("2,350", { exact: true })).toBeVisible();
  await expect.element(button("Quét hóa đơn")).toBeVisible();

  // Clears the record, so that the single request expected below can only come from the next
  // visit.
  await sandbox.forgetRequests();
  // The opposite case: what has been loaded once must survive a later failure.
  await sandbox.fail({ path: "/api/qrcode/billcheck", status: 500 });
  await page.getByRole("tab", { name: "Danh mục" }).click();
  await page.getByRole("tab", { name: "Tài khoản" }).click();
  await expect.poll(() => sandbox.requests("/api/qrcode/billcheck")).toHaveLength(1);
  // Without this wait the button could pass the check simply because the failed answer hadn't been
  // dealt with yet.
  await whenAllLoaded();
  await expect.element(button("Quét hóa đơn")).toBeVisible();
});

test("who signs in after another member sees nothing of that one", async () => {
  await startApp({ member: "0912345678" });
  // Kept now, because the configuration holds the second member's token by the time it is
  // compared.
  const before = GlobalConfig.userStatus?.token;
  // Switched on for the first member, so that the check further down can show that the second one
  // doesn't inherit it.
  await read(UserStateProvider).enableBiometrics(true);
  await openPage("/home", { tab: 4 });
  // The first member's points have to be on the screen before the sign-out, or their absence later
  // would prove nothing.
  await expect.element(page.getByText("2,350", { exact: true })).toBeVisible();
  await button("Đăng xuất").click();
  await button("Đồng ý").click();
  await button("Đăng nhập / Đăng ký").click();
  await page.getByLabelText("Số điện thoại").fill("0987654321");
  await button("Tiếp tục").click();
  await page.getByLabelText("Mã PIN").fill("704815");
  await button("Đăng nhập").last().click();

  await expect.element(page.getByText("Trần Minh Quân")).toBeVisible();
  await expect.element(page.getByText("18,900", { exact: true })).toBeVisible();
  const account = page.getByRole("tabpanel", { name: "Tài khoản" });
  // Looks for the first member's name, number and points in the text of the whole tab, so a
  // leftover in any part of it is found.
  expect(account.element().textContent).not.toMatch(/Thu Hà|0912|2,350/);
  expect(read(UserStateProvider).isBiometricEnabled).toBe(false);
  const cards = (await sandbox.requests("/api/card/getLumoPoint")).map(({ body }) => body);
  // One request for each member, in the order of their visits: the second must ask with their own
  // card and not show the points of the first.
  expect(cards).toEqual([{ card: "8800001000017" }, { card: "8800001000024" }]);
  const [left] = await sandbox.requests("/api/logout/index");
  // The sign-out has to carry the token of the member who leaves.
  expect(left.query.token).toBe(before);
  const stores = await sandbox.requests("/api/store/save-store-to-customer");
  // The last store that was saved belongs to the member who is signed in now.
  expect(stores.at(-1)?.query.token).toBe(GlobalConfig.userStatus?.token);
});

// These pages are opened directly, without a tap in the account tab, so the sign-in has to come
// from the opening of the page itself.
test.each(["/profile_info", "/change_pin", "/remove-account"] as const)(
  "%s asks a guest to sign in",
  async name => {
    await startApp();
    await openPage(name, {});
    await expect.element(page.getByLabelText("Số điện thoại")).toBeVisible();
  },
);

test("an invitation leads to all of the account, and a developer on to what the app knows of itself", async () => {
  settings.developerPhones.push("0912345678");
  // The list is shared by the tests of this file, so the number is taken out again even when this
  // test fails.
  onTestFinished(() => void settings.developerPhones.pop());
  // Stands in for the clipboard, which lets the test read what was copied and needs no permission
  // from the browser.
  const copied = vi.spyOn(window.navigator.clipboard, "writeText").mockResolvedValue();
  await startApp({ member: "0912345678" });
  await openPage("/account-setting");
  await ProcessNavigation.onHandleAction("linktoinvitefriend", "");
  await expect.element(button("Thu Hà 0912 345 678")).toBeVisible();
  await button("Quay lại").last().click();

  // The version reacts to a double click only, and only for a number in the developers' list.
  await button("Phiên bản 2.3.6").dblClick();
  // The expected name is built as the page masks it: a star for each character but the last four.
  // This holds for a token of more than four characters.
  const token = `${GlobalConfig.userStatus?.token}`;
  await button(`token: ${"*".repeat(token.length - 4)}${token.slice(-4)}`).click();
  await expect.element(page.getByText("Copied")).toBeVisible();
  // The value that was copied is checked as well as the one on the screen, since the full token
  // must not leave by either way.
  expect(copied.mock.lastCall?.[0]).not.toContain(token);
});

test("a guest gets to the stores, but signs in for the receipts", async () => {
  await startApp();
  await openPage("/account-setting");
  await button("Hóa đơn mua sắm").click();
  await expect.element(page.getByLabelText("Số điện thoại")).toBeVisible();
});

// The columns after the name say whether the owner confirms, whether the phone has a screen lock,
// and how the switch must stand at the end.
test.each([
  ["agrees", true, true, "true"],
  ["refuses", false, true, "false"],
  ["has no such thing", false, false, "false"],
])("a finger stands for the PIN as long as the phone's owner %s", async (_, isOwner, isSecure, checked) => {
  // The phone's state is set before the app starts, so that the app meets it from the beginning.
  await BiometricAuth.setDeviceIsSecure(isSecure);
  await BiometricAuth.setBiometryType(BiometryType.fingerprintAuthentication);
  await BiometricAuth.setBiometryIsEnrolled(true);
  // In a browser, the plugin asks with window.confirm in place of a fingerprint, so this answer
  // plays the part of the finger.
  vi.spyOn(window, "confirm").mockReturnValue(isOwner);
  await startApp({ member: "0912345678" });
  await read(UserStateProvider).resetData();
  await openPage("/app_security");
  const biometrics = page.getByRole("switch", { name: "Xác thực sinh trắc học" });
  await biometrics.click();
  await page.getByLabelText("Mã PIN").click();
  // The PIN is asked for before the switch changes, and is typed key by key into the focused
  // field.
  await userEvent.keyboard("258013");
  await button("Xác nhận").last().click();
  await expect.element(page.getByLabelText("Mã PIN")).not.toBeInTheDocument();
  // A phone without a screen lock brings up an error, which has to be closed before the switch is
  // looked at.
  if (!isSecure) await page.getByRole("dialog", { name: "Lỗi" }).getByRole("button").click();
  await expect.element(biometrics).toHaveAttribute("aria-checked", checked);
});
