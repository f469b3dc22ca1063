import type { Page } from "playwright";
import { expect, test } from "vitest";
import { openApp, sandbox } from "./harness";

async function enterPhone(page: Page, phone: string) {
  await page.getByLabel("Nhập số điện thoại").fill(phone);
  await page.getByRole("button", { name: "Tiếp tục" }).click();
}

async function enterPin(page: Page, pin: string) {
  await page.getByLabel("Nhập mã PIN").pressSequentially(pin);
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
}

test("a member signs in, is still there after a restart, and leaves when the token expires", async () => {
  const page = await openApp({ firstLaunch: true });
  await enterPhone(page, "912345678");
  await enterPin(page, "258014");
  await page.getByText("Mã PIN không đúng").waitFor();
  await enterPin(page, "258013");
  await page.getByText("Chào Thu Hà").waitFor();

  await page.reload();
  await page.getByText("Chào Thu Hà").waitFor();

  await sandbox.expireTokens();
  await page.reload();
  await page.getByRole("tablist").waitFor();
  expect(await page.getByText("Chào Thu Hà").count()).toBe(0);
});

test("the PIN stands nowhere but, encrypted, in the one request", async () => {
  const page = await openApp({ firstLaunch: true });
  await enterPhone(page, "0912345678");
  await enterPin(page, "258013");
  await page.getByText("Chào Thu Hà").waitFor();

  const kept = await page.evaluate(() => JSON.stringify([localStorage, location.href, history.state]));
  expect(kept + JSON.stringify(await sandbox.requests("/"))).not.toContain("258013");
  const [{ body }] = await sandbox.requests("/api/loyalty/auth/token");
  expect(body).toMatchObject({ password: expect.stringMatching(/^[\w+/]{43}=$/) });
});

test("an account that locks says so, and leads back to the phone number", async () => {
  const page = await openApp({ firstLaunch: true });
  await enterPhone(page, "0934567890");
  await enterPin(page, "111222");
  await page.getByRole("dialog").getByRole("button").first().click();
  await page.getByLabel("Nhập số điện thoại").waitFor();
});

test("a failing service is never silent", async () => {
  const page = await openApp({ firstLaunch: true });
  await sandbox.fail({ path: "/api/loyalty/registration", status: 404, body: "<html>nginx</html>" });
  await enterPhone(page, "0912345678");
  await page.getByText("Đã có lỗi xảy ra").waitFor();

  const off = { message: { statusCode: 299, succeeded: false } };
  await sandbox.fail({ path: "/api/loyalty/registration", status: 299, body: off });
  await page.getByRole("button", { name: "Tiếp tục" }).click();
  await page.getByText("Hệ thống thành viên đang bảo trì").waitFor();
});
