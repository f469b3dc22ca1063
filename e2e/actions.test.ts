/*
 * Drives the app from outside, by taps and by pushes that the sandbox sends, and checks which page
 * or notice each of them leads to. Each test opens a phone of its own with back ends of its own,
 * so neither the sign-in nor the noted requests carry over.
 */
import { expect, test } from "vitest";
import { openApp, sandbox } from "./harness";

const apples = "8936000011017";

test("a guest's shortcuts and pushes open their pages, and a game asks for the sign-in", async () => {
  const page = await openApp();
  await page.getByRole("button", { name: "Danh mục" }).click();
  await page.getByRole("tab", { name: "Danh mục", selected: true }).waitFor();
  // The count is exact: a shortcut that loaded the categories twice would fail here, though the
  // page would look the same.
  expect(await sandbox.requests("/api/order2/ListCategoryNew")).toHaveLength(1);
  await page.getByRole("tab", { name: "Trang chủ" }).click();

  await page.getByRole("button", { name: "Trò chơi" }).click();
  await page.getByText("Vui lòng đăng nhập để chơi.").waitFor();
  await page.getByRole("button", { name: "ĐÓNG" }).click();

  await sandbox.push({ type: "linktoproductdetail", value: apples });
  await page.getByRole("heading", { name: "Thông tin sản phẩm" }).waitFor();
});

test("a member plays, and learns that a product is no longer there", async () => {
  const page = await openApp();
  await page.getByRole("button", { name: "Đăng ký / Đăng nhập" }).click();
  await page.getByLabel("Nhập số điện thoại").fill("0912345678");
  await page.getByRole("button", { name: "Tiếp tục" }).click();
  await page.getByLabel("Nhập mã PIN").pressSequentially("258013");
  await page.getByRole("button", { name: "Đăng nhập", exact: true }).click();
  // The button that told the guest to sign in now has to open the games.
  await page.getByRole("button", { name: "Trò chơi" }).click();
  await page.getByRole("heading", { name: "Trò chơi" }).waitFor();

  await sandbox.push({ type: "linktoproductdetail", value: "8936000099998" });
  await page.getByText("Không tìm thấy sản phẩm.").waitFor();
});

test("a promotion pops up over the home page, and leads where it says", async () => {
  const page = await openApp({ promotions: true });
  // Looking inside the dialog keeps the tap off a button of the same name on the page behind it.
  await page.getByRole("dialog").getByRole("button", { name: "Tươi ngon mỗi ngày" }).click();
  await page.getByRole("tab", { name: "Danh mục", selected: true }).waitFor();
});
