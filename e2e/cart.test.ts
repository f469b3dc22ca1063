/*
 * Follows one cart from a guest through a restart and the sign-in into an order. The sandbox's
 * list of requests shows what reached the back end, the page shows the rest.
 */
import { expect, test } from "vitest";
import { openApp, sandbox } from "./harness";

test("a guest's cart is still there after a restart, and goes into the member's order", async () => {
  const page = await openApp();
  await page.getByRole("tab", { name: "Danh mục" }).click();
  const tile = page.getByRole("article").filter({ hasText: "Cam sành" });
  await tile.getByRole("button", { name: "Thêm vào giỏ" }).click();
  const sheet = page.getByRole("dialog");
  // This tap makes the count 2 that the saved cart must have below.
  await sheet.getByRole("button", { name: "Thêm", exact: true }).click();
  await sheet.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();
  await page.getByText("Đã thêm vào giỏ hàng.").waitFor();

  await page.reload();
  await page.getByRole("tab", { name: "Danh mục" }).click();
  await page.getByRole("button", { name: "Xem giỏ hàng" }).click();
  // The number counts products, not pieces: two of id 1102 read as 1.
  await page.getByRole("heading", { name: "Giỏ hàng (1)" }).waitFor();
  await page.getByRole("button", { name: "Thanh toán" }).click();
  await page.getByLabel("Số điện thoại").fill("912345678");
  await page.getByRole("button", { name: "Tiếp tục" }).click();
  // From here on only what the sign-in causes is counted. The list below must hold exactly one
  // save, which may arrive after the heading, hence the poll.
  await sandbox.forgetRequests();
  await page.getByLabel("Mã PIN").pressSequentially("258013");
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
  await page.getByRole("heading", { name: "Thanh toán", exact: true }).waitFor();
  await expect
    .poll(async () => (await sandbox.requests("/api/loyalty/cart/save")).map(({ body }) => body))
    .toMatchObject([{ listProduct: [{ id: 1102, count: 2 }] }]);

  // An order that stands reads so, also where nothing more can be loaded.
  const day = page.getByRole("button", { name: /^(Thứ|Chủ nhật)/ });
  await day.first().click();
  await page.getByRole("button", { name: "10:00-12:00" }).click();
  // Scripts still on their way would be cut off by the block that follows, so the page settles
  // first.
  await page.waitForLoadState("networkidle");
  await page.route("**/assets/*.js", route => route.abort());
  await page.getByRole("button", { name: "Đặt hàng", exact: true }).click();
  await page.getByRole("heading", { name: "Đặt hàng thành công" }).waitFor();
});
