/*
 * Follows the ways out of the home page as a shopper would: shortcut buttons, a game, a link to a
 * product and a promotion. The tests differ in who is signed in and whether promotions are on,
 * which is set when the app starts.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { ProcessNavigation } from "~/views/navigation/ProcessNavigation";

/**
 * The exact match keeps a name from also finding buttons that merely contain it.
 */
const press = (name: string) => page.getByRole("button", { name, exact: true }).click();
/**
 * Found only while the category tab is the selected one, so its visibility proves that the tab was
 * switched.
 */
const categories = page.getByRole("tab", { name: "Danh mục", selected: true });

test("a guest's shortcuts open their pages, and a game asks for the sign-in", async () => {
  await startApp();
  await openPage("/home");
  await press("Danh mục");
  await expect.element(categories).toBeVisible();
  // Polled because the request may follow the tab's appearance; a second request by then would
  // fail the check.
  await expect.poll(() => sandbox.requests("/api/order2/ListCategoryNew")).toHaveLength(1);
  await page.getByRole("tab", { name: "Trang chủ" }).click();

  await press("Trò chơi");
  await expect.element(page.getByText("Vui lòng đăng nhập để chơi.")).toBeVisible();
});

test("a member plays, and learns that a product is no longer there", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/home");
  await press("Trò chơi");
  await expect.element(page.getByRole("heading", { name: "Vòng quay may mắn" })).toBeVisible();

  // No button leads to a missing product, so the link is handled directly with its action and
  // value.
  await ProcessNavigation.onHandleAction("linktoproductdetail", "8936000099998");
  await expect.element(page.getByText("Không tìm thấy sản phẩm.")).toBeVisible();
});

test("a promotion pops up over the home page, and leads where it says", async () => {
  await startApp({ promotions: true });
  await openPage("/home");
  await page.getByRole("dialog").getByRole("button", { name: "Đi chợ cuối tuần" }).click();
  await expect.element(categories).toBeVisible();
});
