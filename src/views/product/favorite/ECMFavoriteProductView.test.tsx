/*
 * Drives the favourites page in a real browser page against a sandbox that stands in for the
 * server. One test follows a product from its heart onto the list and off again, the other feeds
 * the list an entry with price 0.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

test("a heart brings a product onto the list, and the list can let go of it", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/home", { tab: 1 });
  const heart = page.getByRole("article").first().getByRole("button", { name: "Sản phẩm yêu thích" });
  await heart.click();
  await expect.element(heart).toHaveAttribute("aria-pressed", "true");

  // Not awaited: the expectation that follows waits for the page to show the product.
  void navigator.push("/favorite-product");
  await expect.element(page.getByRole("article").last()).toHaveTextContent("Táo Fuji");
  await page.getByRole("button", { name: "Chỉnh sửa" }).click();
  // The answer to the removal is held back for 6000 ms, longer than the 5000 ms allowed below, so
  // the test passes only if the entry goes before the server has answered.
  await sandbox.fail({ path: "/api/favorite-product/remove", delay: 6000 });
  await page.getByRole("button", { name: "Xóa" }).click();
  await expect.element(page.getByRole("button", { name: "Xóa" }), { timeout: 5000 }).not.toBeInTheDocument();
  await expect.element(page.getByText("Chưa có sản phẩm yêu thích")).toBeVisible();
  // Keeps the last part of each path, so "/api/favorite-product/remove" becomes "remove". Loads of
  // the list are filtered out, as their number doesn't matter here.
  const asked = (await sandbox.requests("/api/favorite-product")).map(({ path }) => path.split("/").at(-1));
  expect(asked.filter(path => path !== "list-favorite-product")).toEqual(["add", "remove"]);
});

test("a favourite that has lost its price can't be bought, but taken out", async () => {
  await startApp({ member: "0912345678" });
  const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  const { id, barcode, name: itemName } = apples;
  const message = { favoriteProducts: [{ id, barcode, itemName, thumbnail: [], price: 0 }] };
  const path = "/api/favorite-product/list-favorite-product";
  await sandbox.fail({ path, body: { status: "success", message }, times: 0 });
  await openPage("/favorite-product");
  const favorite = page.getByRole("article");
  // The pattern is anchored at both ends: the name has to be the whole text of the entry, so a
  // price shown beside it would fail.
  await expect.element(favorite).toHaveTextContent(new RegExp(`^${itemName}$`));
  expect(favorite.getByRole("button").elements()).toHaveLength(1);
  await page.getByRole("button", { name: "Chỉnh sửa" }).click();
  await page.getByRole("button", { name: "Xóa" }).click();
  await expect.element(page.getByText("Chưa có sản phẩm yêu thích")).toBeVisible();
});
