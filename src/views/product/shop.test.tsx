/*
 * Walks through the shop in a browser, from lists and product pages to the cart, against the
 * sandbox back end. Each test starts the app itself and then acts through the buttons a shopper
 * would use. The outcome is read in up to three places: the screen, the save requests the sandbox
 * has received, and the cart that ECMProvider holds. Saves run behind the taps, so checks that
 * expect one poll for it, while checks that none was sent follow a visible sign that the step is
 * over.
 */
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { whenAllLoaded } from "~/core/ApiResponse";
import { read } from "~/core/read";
import { wait } from "~/core/wait";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { enterShop } from "~/provider/sign-in/enterShop";
import { ListStore } from "~/provider/store/ListStore";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { connect } from "~/testing/connect";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { tellRefusals } from "~/views/cart/tellRefusals";
// The first test would load them, which takes its time on a busy machine.
import "~/views/home/HomePage";
import "~/views/product/category/CategoryView2";
import "~/views/product/detail/ECMProductDetail";

tellRefusals();
const THU_HA = "0912345678";
/**
 * An exact name keeps "Thêm vào giỏ" from matching "Thêm vào giỏ hàng"; patterns are matched as
 * they are. A click needs a single element, hence the first of several.
 */
const press = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).first().click();
/**
 * A locator is looked up anew at each use, so this one serves whichever dialog is open. Where two
 * may lie over each other, the tests take the last.
 */
const sheet = page.getByRole("dialog");
/**
 * The bodies come in the order they were sent. `toMatchObject` compares the length of arrays too,
 * so a list with one entry also says that there was one save.
 */
const saves = async () => (await sandbox.requests("/api/loyalty/cart/save")).map(({ body }) => body);
const find = async (search: string) =>
  (await ECMCategoryRepository.fetchProductList({ search }, 1))?.products[0];

/** Adds as many as have a price of their own. Products below have the same button, and may come first. */
async function pressTier(): Promise<void> {
  // Without this wait, a button of the products below could be the first one on the page before
  // the price of several is drawn.
  await expect.element(page.getByText(/^Giá thành viên \d+ sản phẩm/).first()).toBeVisible();
  await press("Thêm vào giỏ");
}

/** Opens the page of the product that a search finds first. */
async function openFound(search: string): Promise<void> {
  const product = await find(search);
  // Without a hit the test ends here and names the search, instead of going on to a page without a
  // product.
  if (!product) throw new Error(`${search} isn't sold`);
  await openPage("/ecm-product-detail", { product });
}

test("a category leads to a product, and its variant into the cart", async () => {
  await startApp();
  await openPage("/home", { tab: 1 });
  await press(/Chăm sóc cá nhân/);
  await press(/^Tã quần size M/);
  await expect.element(page.getByRole("heading", { name: /^Tã quần size M/ })).toBeVisible();
  await press("Thêm vào giỏ hàng");
  await sheet.getByRole("button", { name: "L", exact: true }).click();
  await sheet.getByRole("button", { name: "Thêm", exact: true }).click();
  await sheet.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();

  await expect.element(page.getByText("Đã thêm vào giỏ hàng.")).toBeVisible();
  await expect.element(page.getByRole("button", { name: "Giỏ hàng 2" })).toBeVisible();
  // The sheet starts at 1 and one press of "Thêm" makes it 2, the number on the cart button as
  // well.
  expect(await saves()).toMatchObject([{ listProduct: [{ id: 6211, count: 2 }] }]);
  const asked = (await sandbox.requests("/api/order2/listProduct")).map(({ body }) => body);
  // Other lists may have been asked for on the way, so the category's request just has to be among
  // them.
  expect(asked).toContainEqual(expect.objectContaining({ category: 106, page: 1 }));
});

test("categories that couldn't be had are there when the connection is back", async () => {
  await startApp();
  await sandbox.fail({ path: "/api/order2/ListCategoryNew", drop: true, times: 0 });
  await openPage("/home", { tab: 1 });
  await expect.element(page.getByRole("button", { name: "Chạm để thử lại", exact: true })).toBeVisible();
  await sandbox.heal();
  // The retry button stays untouched: the change from offline to WiFi has to bring the categories
  // by itself.
  await connect("Offline");
  await connect("WiFi");
  await expect.element(page.getByRole("button", { name: /Chăm sóc cá nhân/ })).toBeVisible();
});

test("a tile adds the first one behind a quick view, and then counts", async () => {
  await startApp();
  await openPage("/home", { tab: 1 });
  await press("Thêm vào giỏ");
  await sheet.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();
  const tile = page.getByRole("article").first();
  const more = tile.getByRole("button", { name: "Thêm", exact: true });
  // Who has no finger on the tile goes on from where its first button was.
  await expect.element(more).toHaveFocus();
  // The quick view has put 1 into the cart, so two more presses make 3.
  await more.click();
  await more.click();
  await expect.element(tile.getByRole("status")).toHaveTextContent("3");
  // Taps that come together are one save; on a busy machine they may not.
  await expect
    .poll(async () => (await saves()).at(-1))
    .toMatchObject({ listProduct: [{ id: 1101, count: 3 }] });
  // The first save belongs to the quick view. How many follow isn't checked, just that the last
  // one carries the full count.
  expect((await saves())[0]).toMatchObject({ listProduct: [{ id: 1101, count: 1 }] });
});

test("a refused change goes back to what was there, and says why", async () => {
  await startApp();
  await openPage("/home", { tab: 1 });
  await press("Thêm vào giỏ");
  // This is set up before the tap that saves, or the save could go through first.
  await sandbox.fail({
    path: "/api/loyalty/cart/save",
    status: 500,
    body: { message: "unexpected_error_product" },
  });
  await sheet.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();
  await expect.element(page.getByText(/Đã có lỗi/)).toBeVisible();
  // The cart was empty before the tap, so going back leaves an empty list. The message on screen
  // shows that the refusal has already come in.
  expect(read(ECMProvider).cartProducts).toEqual([]);
});

test("a guest is asked to sign in for the price of several", async () => {
  await startApp();
  await openFound("cam sành");
  await pressTier();
  await expect.element(page.getByText(/đăng nhập để mua với giá thành viên/)).toBeVisible();
  expect(await saves()).toEqual([]);
});

test("a member gets the price of several", async () => {
  await startApp({ member: THU_HA });
  await openFound("cam sành");
  await pressTier();
  // One press adds three at once, the number the price is for.
  await expect.poll(saves).toMatchObject([{ listProduct: [{ id: 1102, count: 3 }] }]);
});

test("a variant has its own price of several", async () => {
  await startApp({ member: THU_HA });
  await openFound("Khăn tắm cotton 70");
  await press("Thêm vào giỏ hàng");
  await sheet.getByRole("button", { name: "Xanh lá", exact: true }).click();
  await expect.element(sheet.getByText(/^Giá thành viên 3 sản phẩm/)).toBeVisible();
  await sheet.getByRole("button", { name: "Thêm vào giỏ", exact: true }).first().click();
  await expect.poll(saves).toMatchObject([{ listProduct: [{ id: 7312, count: 3 }] }]);
  // The sheet is still open after the save. The green variant has a price for three and the blue
  // one has none, so the offer must go with the change of variant.
  await sheet.getByRole("button", { name: "Xanh dương", exact: true }).click();
  await expect.element(sheet.getByText(/^Giá thành viên/)).not.toBeInTheDocument();
});

test("the shopper is told what the back end leaves out of the cart", async () => {
  await startApp();
  // It has no price, so that no list shows it.
  const product = await ECMRepository.fetchProductDetail("8936000071035");
  if (!product) throw new Error("the flask isn't there");
  await openPage("/ecm-product-detail", { product });
  await press("Thêm vào giỏ hàng");
  await sheet.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();
  await expect.element(page.getByText("Sản phẩm không bán tại Zu! Tân Phú")).toBeVisible();
});

test("a count holds for the very next tap, however busy the phone is", async () => {
  await startApp();
  await openFound("cam sành");
  await press("Thêm vào giỏ hàng");
  // A click through the locator waits until the button is ready, which would give the page time to
  // catch up. The DOM's own click doesn't wait, so the two taps come almost together.
  const tap = (name: RegExp) => (sheet.getByRole("button", { name }).element() as HTMLElement).click();
  // `element()` doesn't wait for the button either, so the sheet has to be there before the first
  // tap.
  await expect.element(sheet.getByRole("status")).toHaveTextContent("1");
  tap(/^Thêm$/);
  await wait(0);
  tap(/Thêm vào giỏ hàng/);
  await expect.poll(saves).toMatchObject([{ listProduct: [{ id: 1102, count: 2 }] }]);
});

test("a chosen quantity outlasts a failed save, but not another change of the cart", async () => {
  await startApp({ member: THU_HA });
  await openFound("cam sành");
  await press("Thêm vào giỏ hàng");
  const more = sheet.getByRole("button", { name: "Thêm", exact: true });
  await more.click();
  await sheet.getByRole("button", { name: "Thêm vào giỏ", exact: true }).first().click();
  // The sheet had 2 chosen, but the price of several put 3 into the cart. That change replaces the
  // choice, so the sheet now shows 3.
  await expect.element(sheet.getByRole("status")).toHaveTextContent("3");

  await more.click();
  // Without `times` the next save alone fails, so the second press of the same button succeeds
  // without `heal()`.
  await sandbox.fail({ path: "/api/loyalty/cart/save", status: 500 });
  const add = sheet.getByRole("button", { name: /Thêm vào giỏ hàng/ });
  await add.click();
  await expect.element(page.getByText(/Đã có lỗi/)).toBeVisible();
  await expect.element(sheet.getByRole("status")).toHaveTextContent("4");
  await add.click();
  // The sheet sends the count the cart shall have, not one to add: 3 in the cart and 4 chosen give
  // 4, not 7.
  await expect
    .poll(async () => (await saves()).at(-1))
    .toMatchObject({ listProduct: [{ id: 1102, count: 4 }] });
  await expect.poll(() => read(ECMProvider).cartProducts).toMatchObject([{ id: 1102, count: 4 }]);
});

// The columns are the end of the test's name, the page the guest starts from, and the count that
// has to be there after signing in. On the product page one press of "Thêm" turns 1 into 2.
test.each([
  ["at the first tap on a tile", "/ecm-search-product", 1],
  ["with what was chosen on its page", "/ecm-product-detail", 2],
] as const)("a guest signs in for a product with gifts %s, and goes on there", async (_, from, count) => {
  await startApp();
  if (from === "/ecm-search-product") {
    await openPage("/ecm-search-product");
    await page.getByRole("searchbox").fill("gạo ST25");
    await userEvent.keyboard("{Enter}");
    await press("Thêm vào giỏ");
  } else {
    await openFound("gạo ST25");
    await press("Thêm vào giỏ hàng");
    await sheet.getByRole("button", { name: "Thêm", exact: true }).click();
    await sheet.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();
  }
  // The request to sign in may lie over the product's sheet, so the last dialog is the one to
  // answer.
  await sheet.last().getByRole("button", { name: "Đăng nhập" }).click();
  await expect.poll(() => navigator.pageName).toBe("/sign_in");
  // Starting the app as a member takes the place of filling in the sign-in page. `enterShop` then
  // leads back, and the page name is read without polling, so it must have changed by the time the
  // call returns.
  await startApp({ member: THU_HA });
  enterShop();
  expect(navigator.pageName).toBe(from);
  await expect.element(sheet.getByRole("status")).toHaveTextContent(`${count}`);
  // Signing in brings back the sheet and its count; the product goes into the cart with this
  // press.
  await sheet.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();
  await expect.poll(() => read(ECMProvider).cartProducts).toMatchObject([{ id: 3101, count }]);
});

test("gifts are chosen where the product that brings them was added", async () => {
  await startApp({ member: THU_HA });
  await openFound("gạo ST25");
  await press("Thêm vào giỏ hàng");
  await sheet.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();
  await press("Chọn quà tặng");
  // The gifts open in a dialog above the product's sheet, where a button of the same name still
  // exists.
  await sheet.last().getByRole("button", { name: "Thêm", exact: true }).first().click();
  // It is saved a moment later.
  const saved = async () => (await saves()).at(-1);
  // The first save has the rice without a gift, so the last one is polled until the gift is in it.
  // The gift stands inside the entry of its product, not as an entry of its own.
  await expect.poll(saved).toMatchObject({
    listProduct: [{ id: 3101, count: 1, gift: [{ id: 3305, count: 1 }] }],
  });
});

test("all of a slider's products stand in the categories, of which none is chosen", async () => {
  await startApp();
  await openPage("/home");
  await expect.element(page.getByRole("heading", { name: "Bán chạy" })).toBeInTheDocument();
  const all = page.getByRole("button", { name: "Xem tất cả" }).last();
  all.element().scrollIntoView();
  // What home shows on the way there is asked for too.
  await whenAllLoaded();
  // The log is emptied after home has finished loading, so what it holds from here on follows the
  // tap on the button.
  await sandbox.forgetRequests();
  await all.click();
  await expect.element(page.getByRole("button", { name: /^Đồ gia dụng/ })).toBeInTheDocument();
  await expect.element(page.getByRole("article").first()).toBeVisible();
  const asked = (await sandbox.requests("/api/order2/listProduct")).map(({ body }) => body);
  // The home page has them in a grid too, which the way to the button may have brought near.
  expect(asked).not.toHaveLength(0);
  // This loop would pass on an empty list, which is why the length is checked before it.
  for (const body of asked) expect(body).toMatchObject({ filter_by: "best_seller", page: 1 });
  expect(page.getByRole("button", { pressed: true }).elements()).toEqual([]);
});

test("beer shows itself, and can be had, after the shopper has told their age", async () => {
  await startApp();
  await openPage("/ecm-search-product");
  await page.getByRole("searchbox").fill("bia lon");
  await userEvent.keyboard("{Enter}");
  await expect.element(page.getByText("Từ 18 tuổi").first()).toBeVisible();
  await press(/^Bia lon/);
  await press("Tôi đã đủ 18 tuổi");
  await expect.element(page.getByRole("heading", { name: /^Bia lon/ })).toBeVisible();
  // Telling the age opens the page but puts nothing into the cart.
  expect(await saves()).toEqual([]);
  await press("Thêm vào giỏ hàng");
  await sheet.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();
  await expect.poll(saves).toHaveLength(1);
});

test("another store has other products", async () => {
  await startApp({ store: 10 });
  await openPage("/home", { tab: 1 });
  const household = page.getByRole("button", { name: /Đồ gia dụng/ });
  // The category must have been there once, or its absence further down would also hold for a page
  // that hasn't loaded yet.
  await expect.element(household).toBeInTheDocument();
  await sandbox.forgetRequests();
  await read(ListStore).saveStoreID(11);
  await expect.element(household).not.toBeInTheDocument();
  // What was on its way for the store before may still come in.
  const asked = async () =>
    (await sandbox.requests("/api/order2"))
      .filter(({ body }) => (body as { store: number }).store === 2311)
      .map(({ path }) => path);
  // Requests for store 11 carry the number 2311, which tells them from late ones of store 10.
  // Their order and further requests don't matter.
  await expect
    .poll(asked)
    .toEqual(expect.arrayContaining(["/api/order2/ListCategoryNew", "/api/order2/listProduct"]));
});
