/*
 * Checks that vouchers gained outside the home page show up there as saved. It notes the buttons
 * and the count on home first, gains one voucher through the welcome page and one through
 * mapVoucher, then returns and compares.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { mapVoucher } from "../mapVoucher";

/**
 * The card is found by its text and the button by its name, so a match proves both the voucher and
 * its state.
 */
const saveButton = (voucher: string, name: string) =>
  page.getByRole("article").filter({ hasText: voucher }).getByRole("button", { name });

test("home knows the vouchers that the welcome page and a push have brought", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/home");
  const [welcome, pushed] = ["Tặng 50,000đ cho khách mới", "Giảm 20,000đ trái cây"];
  for (const voucher of [welcome, pushed]) await expect.element(saveButton(voucher, "Lưu")).toBeVisible();
  await expect.element(page.getByText("3 phiếu")).toBeVisible();

  void navigator.push("/landing_page_voucher");
  await page.getByRole("button", { name: "Lưu", exact: true }).last().click();
  await page.getByRole("button", { name: "Đồng ý" }).click();
  await mapVoucher("4", "2");
  navigator.popUntil("/home");
  for (const voucher of [welcome, pushed]) await expect.element(saveButton(voucher, "Đã lưu")).toBeVisible();
  // The count was 3 before, and the two vouchers gained make it 5.
  await expect.element(page.getByText("5 phiếu")).toBeVisible();
});
