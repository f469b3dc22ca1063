/*
 * Walks through sign-in in a real browser against a sandbox back end, from the phone page that
 * `beforeEach` opens. The helpers type and press as a member would, while `sandbox` makes requests
 * fail or tokens expire. Cases about an ended session call `startApp` again with a member, which
 * replaces the signed-out start. Results are read from the visible page, the navigator and the
 * requests that the sandbox recorded.
 */
import { beforeEach, expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { TOLD } from "~/core/Answer";
import { confirmPin } from "~/provider/sign-in/confirmPin";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

/**
 * Without `exact` a name also matches as part of a longer one: "Đăng nhập" would find "Đăng nhập
 * bằng email" too.
 */
const button = (name: string) => page.getByRole("button", { name, exact: true });
/**
 * A locator looks its element up at each use, so it can be made before the app has started and
 * still works after the page was left and opened again.
 */
const phoneNumber = page.getByRole("textbox", { name: "Số điện thoại" });

beforeEach(async () => {
  await startApp();
  await openPage("/sign_in");
});

async function enterPhone(phone: string) {
  await phoneNumber.fill(phone);
  await button("Tiếp tục").click();
}

async function enterPin(pin: string) {
  await page.getByLabelText("Mã PIN").fill(pin);
  await button("Đăng nhập").click();
}

test("an account that locks says so, and leads back to the phone number", async () => {
  await enterPhone("0934567890");
  await enterPin("111222");
  await page.getByRole("dialog").getByRole("button").first().click();
  await expect.element(phoneNumber).toBeVisible();
});

test("a failing service is never silent", async () => {
  // The body is HTML, not JSON, so this covers an answer that can't be parsed as well as a status
  // that reports an error.
  await sandbox.fail({ path: "/api/loyalty/registration", status: 404, body: "<html>nginx</html>" });
  await enterPhone("0912345678");
  await expect.element(page.getByText("Đã có lỗi xảy ra")).toBeVisible();

  // The code 299 stands in the status and in the body, and it leads to the maintenance text
  // instead of the general error.
  const off = { message: { statusCode: 299, succeeded: false } };
  await sandbox.fail({ path: "/api/loyalty/registration", status: 299, body: off });
  await button("Tiếp tục").click();
  await expect.element(page.getByText("Hệ thống thành viên đang bảo trì")).toBeVisible();
});

test("a member whose session has ended is told so, and nothing else", async () => {
  await startApp({ member: "0912345678" });
  await sandbox.expireTokens();
  // `TOLD` means that the member has already been informed, so a caller adds no message of its
  // own. The missing dialog below checks the same on the page.
  expect(await confirmPin("258013")).toEqual(TOLD);
  await expect.element(page.getByText("Phiên đăng nhập đã hết hạn")).toBeVisible();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
});

test.each([
  [
    "a guest",
    async () => {
      // The failure answers one request only. The first tap on skip shows the error and stays on
      // the page; the second one gets through.
      await sandbox.fail({ path: "/api/index/init", status: 500 });
      await button("Bỏ qua").click();
      await expect.element(page.getByText("Đã có lỗi xảy ra")).toBeVisible();
      await button("Bỏ qua").click();
      // The back end has just met this device.
      await expect.poll(() => sandbox.requests("/api/index/updateSetting")).toHaveLength(1);
      await expect.poll(() => sandbox.requests("/api/store/save-store-to-customer")).not.toEqual([]);
    },
  ],
  [
    "who signs in again",
    async () => {
      await enterPhone("0912345678");
      await enterPin("258013");
    },
  ],
])("after a session has ended, %s has a cart", async (_, goOn) => {
  await startApp({ member: "0912345678" });
  // The order counts: the member must be signed in before the tokens expire, and `confirmPin` is
  // the request that meets the expired ones and brings the phone page up.
  await sandbox.expireTokens();
  await confirmPin("258013");
  await expect.element(phoneNumber).toBeVisible();
  await goOn();
  await expect.poll(() => navigator.pageName).toBe("/home");
  expect(await ECMRepository.loadCartOnlineBaseStore()).toHaveProperty("data");
});

test("an e-mail address signs in; an unknown one leads to the phone number", async () => {
  await button("Đăng nhập bằng email").click();
  const email = page.getByLabelText("Email", { exact: true });
  await email.fill("nobody@my-zu.example");
  await userEvent.keyboard("{Enter}");
  await button("Đăng ký").click();
  await expect.element(phoneNumber).toBeVisible();

  // Registering put the phone page on top, so going back uncovers the e-mail page, where `fill`
  // replaces the unknown address.
  navigator.back();
  await email.fill("thuha@my-zu.example");
  await button("Tiếp tục").click();
  await enterPin("258013");
  await expect.element(page.getByText("Chào Thu Hà")).toBeVisible();
});
