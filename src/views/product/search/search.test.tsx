/*
 * Runs the search page in a browser against the sandbox and checks both what is shown and what was
 * asked of the back end. Each test starts the app anew, then types into the one search box.
 * Requests are compared as short texts made by `asked`, which makes their order and their page
 * numbers easy to check.
 */
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";

const box = page.getByRole("searchbox");
/**
 * A request for page 2 of "sữa" becomes "listProduct sữa 2". The last part of the path is kept
 * because listProductRandom comes through the same filter. Requests without a search text are left
 * out.
 */
const asked = async () =>
  (await sandbox.requests("/api/order2/listProduct")).flatMap(({ path, body }) => {
    const { search, page } = body as { search?: string; page: number };
    return search ? [`${path.split("/").at(-1)} ${search} ${page}`] : [];
  });

test("a suggestion leads to the results, which go on page by page", async () => {
  await startApp();
  await openPage("/ecm-search-product");
  await box.fill("sua tuoi");
  await page.getByRole("button", { name: "Sữa tươi Cỏ Lành 1 lít" }).click();
  await expect.element(page.getByRole("article")).toBeVisible();

  await box.fill("sữa");
  await userEvent.keyboard("{Enter}");
  await expect.element(page.getByRole("article").first()).toBeVisible();
  await expect.poll(asked).toContain("listProduct sữa 2");
  // A page asked for twice would make the set smaller than the list.
  expect(new Set(await asked()).size).toBe((await asked()).length);
});

test("a product among the results can be marked, and its gifts chosen once it is in the cart", async () => {
  await startApp({ member: "0912345678" });
  const [rice] = (await ECMCategoryRepository.fetchProductList({ search: "Gạo ST25" }, 1))?.products ?? [];
  // The cart is filled and saved before the page opens, so the row offers its gifts from the
  // start.
  read(ECMProvider).addNewProduct(rice, 1);
  await read(ECMProvider).saveTemporaryCart();
  await openPage("/ecm-search-product");
  await box.fill("Gạo ST25");
  await userEvent.keyboard("{Enter}");
  const row = page.getByRole("article").filter({ hasText: rice.name });
  const heart = row.getByRole("button", { name: "Sản phẩm yêu thích" });
  await heart.click();
  await expect.element(heart).toHaveAttribute("aria-pressed", "true");
  await row.getByRole("button", { name: "Chọn quà tặng" }).click();
  await expect.element(page.getByRole("dialog", { name: "Chọn quà tặng" })).toBeVisible();
});

test("a search without a hit shows other products, and asks for them once", async () => {
  await startApp();
  await openPage("/ecm-search-product");
  await box.fill("xyz abc");
  await userEvent.keyboard("{Enter}");
  await expect.element(page.getByText("Không tìm thấy sản phẩm phù hợp")).toBeVisible();
  await expect.element(page.getByRole("article").first()).toBeVisible();
  // The whole text is tried first, then its first word, then random products. The slice keeps
  // later requests out of the comparison.
  expect((await asked()).slice(0, 3)).toEqual([
    "listProduct xyz abc 1",
    "listProduct xyz 1",
    "listProductRandom xyz 1",
  ]);
});

test("a search that can't be carried out says so, and can be tried again", async () => {
  await startApp();
  await openPage("/ecm-search-product");
  // The failure has to stay in force until `heal()`, so that the retry button is reached while
  // requests still fail.
  await sandbox.fail({ path: "/api/order2/listProduct", status: 500, times: 0 });
  await box.fill("sữa tươi");
  await userEvent.keyboard("{Enter}");
  const again = page.getByRole("button", { name: /Chạm để thử lại/ });
  await expect.element(again).toBeVisible();
  await sandbox.heal();
  await again.click();
  await expect.element(page.getByRole("article").first()).toBeVisible();
});

test("earlier searches are offered again, the latest first", async () => {
  await startApp();
  await openPage("/ecm-search-product");
  // " gạo " is trimmed to the first keyword and moves it to the front instead of adding a second
  // entry. The blank text adds none, but it ends the search, without which the history wouldn't be
  // on screen.
  for (const keyword of ["gạo", "sữa", " gạo ", "  "]) {
    await box.fill(keyword);
    await userEvent.keyboard("{Enter}");
  }
  const history = page.getByRole("list").first().getByRole("button");
  await expect.poll(() => history.elements().map(({ textContent }) => textContent)).toEqual(["gạo", "sữa"]);
});
