import type { Page } from "playwright";
import { expect, test, vi } from "vitest";
import { openApp, sandbox } from "./harness";

const phoneField = "Nhập số điện thoại";

test("a tapped push opens the app at its page", async () => {
  await sandbox.push({ type: "linktopurchasehistory", value: "1234_3" }, { state: "closed" });
  const page = await openApp();
  await page.getByRole("heading", { name: "Đơn hàng" }).waitFor();
});

test("a push for members leads a guest through the sign-in", async () => {
  const page = await openApp();
  await page.getByRole("tablist").waitFor();
  await sandbox.push({ type: "linktoscene", value: "list_voucher" }, { service: "engagement" });
  await signIn(page);
  await page.getByRole("heading", { name: "Phiếu ưu đãi" }).waitFor();
});

test("after signing out and in again, a tap opens one page", async () => {
  const page = await openApp();
  await page.getByRole("button", { name: "Đăng ký / Đăng nhập" }).click();
  await sandbox.fail({ path: "/api/loyalty/cart", status: 401, body: { message: { statusCode: 401 } } });
  await signIn(page);
  await signIn(page);
  await page.getByText("Chào Thu Hà").waitFor();

  const notifications = page.getByRole("tab", { name: "Thông báo" });
  await notifications.getByText("3").waitFor();
  await sandbox.push({ type: "linktocheckprice" }, { state: "open", title: "Giá tốt hôm nay" });
  await notifications.getByText("4").waitFor();
  await page.getByRole("button", { name: "Giá tốt hôm nay" }).click();
  const opened = page.getByRole("heading", { name: "Kiểm tra giá" });
  await opened.waitFor();
  await page.goBack();
  await opened.waitFor({ state: "detached" });
});

test("each link opens its page, and is counted", async () => {
  const link = "https://go.my-zu.example/a?type=";
  await sandbox.link(`${link}linktocheckprice`, "closed");
  const page = await openApp();
  await page.getByRole("heading", { name: "Kiểm tra giá" }).waitFor();
  await sandbox.link(`${link}linktopurchasehistory`, "background");
  await page.getByRole("heading", { name: "Đơn hàng" }).waitFor();
  const isCounted = async () => {
    const events = (await sandbox.requests("/services/analytics")).map(({ body }) => body);
    expect(events.filter(event => (event as { name: string }).name === "deep_link")).toHaveLength(2);
  };
  await vi.waitFor(isCounted, { timeout: 10_000 });
});

async function signIn(page: Page) {
  await page.getByLabel(phoneField).fill("0912345678");
  await page.getByRole("button", { name: "Tiếp tục" }).click();
  await page.getByLabel("Nhập mã PIN").pressSequentially("258013");
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
}
