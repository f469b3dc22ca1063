/*
 * Starts the app and follows a shopper through a flash sale whose first time slot runs and whose
 * second is still to come. The tests change the slots they were given, replace what the
 * repositories answer or move the clock, then look at prices, buttons and the cart. Spies are put
 * back by onTestFinished and the clock by afterEach, so a failed test leaves neither behind.
 */
import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { whenAllLoaded } from "~/core/ApiResponse";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { RUNNING } from "~/model/flash-sale/FlashSaleScheme";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { FlashSaleRepository } from "~/repository/flash-sale/FlashSaleRepository";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { openPage } from "~/testing/openPage";
import { startApp } from "~/testing/startApp";
import { scrollerOf } from "~/ui/list/ScrollView";

const tab = (name: string) => page.getByRole("tab", { name });
/**
 * A locator looks anew at each use, so this one serves before and after a change of tab.
 */
const add = page.getByRole("button", { name: "Mua ngay" });
/** What something will cost is a secret. */
const secret = page.getByText(/^\d[x,]+đ$/);

afterEach(() => void vi.useRealTimers());

async function findFlashSale() {
  await startApp({ store: 1 });
  const flashSaleItem = await FlashSaleRepository.findFlashSale(41);
  if (!flashSaleItem) throw new Error("no flash sale");
  return flashSaleItem;
}

test("a flash sale sells only while its time slot runs, and only what is left", async () => {
  const flashSaleItem = await findFlashSale();
  const [running, next] = flashSaleItem.slots;
  await openPage("/flash_sale_detail_view", { flashSaleItem, flashSaleSliderId: next.id });
  await expect.element(tab("Sắp diễn ra")).toHaveAttribute("aria-selected", "true");
  await expect.element(secret.first()).toBeVisible();
  // elements() doesn't wait. It proves something only because a hidden price, such as 1xx,xxxđ,
  // was seen first: the tiles are there by then.
  expect(add.elements()).toEqual([]);

  await tab("Đang diễn ra").click();
  await expect.element(add.first()).toBeVisible();
  const soldOut = page.getByRole("article").filter({ hasText: "Đã hết hàng" });
  await expect.element(soldOut).toBeInTheDocument();
  expect(soldOut.getByRole("button", { name: "Mua ngay" }).elements()).toEqual([]);

  await add.first().click();
  // The slot ends between the two presses, while the product is already open, so the second press
  // has to check the time again.
  running.end = Date.now();
  await page.getByRole("button", { name: /Thêm vào giỏ hàng/ }).click();
  await expect.element(page.getByText("Giờ vàng đã kết thúc")).toBeVisible();
  expect(read(ECMProvider).cartProducts).toEqual([]);
});

test("the bar of the time slots stays where it is when another one is chosen, also one that is new or short", async () => {
  await page.viewport(320, 640);
  onTestFinished(() => page.viewport(390, 844));
  const flashSaleItem = await findFlashSale();
  await openPage("/flash_sale_detail_view", { flashSaleItem, flashSaleSliderId: flashSaleItem.slots[0].id });
  await expect.element(add.first()).toBeVisible();
  const bar = page.getByRole("tablist").last().element();
  const view = scrollerOf(bar) as Element;
  view.scrollTop = 400;
  // Measured after scrolling, as this is the place the bar has to keep.
  const { top } = bar.getBoundingClientRect();
  const first = page.getByRole("article").first();
  // The coming slot is chosen first while its products are still new, then again once they have
  // been shown.
  for (const name of ["Sắp diễn ra", "Đang diễn ra", "Sắp diễn ra"]) {
    await tab(name).click();
    await expect.element(first).toBeInTheDocument();
    await whenAllLoaded();
    // The name stands on both sides so that a failure tells which tab moved the bar.
    expect([name, bar.getBoundingClientRect().top]).toEqual([name, top]);
    // The running slot returns to where it was scrolled to, while the other one begins with its
    // first product below the top of the bar.
    if (name === "Đang diễn ra") expect(view.scrollTop).toBe(400);
    else expect(first.element().getBoundingClientRect().top).toBeGreaterThan(top);
  }
});

test("a flash sale counts no refused plus, nor the last one that is taken out", async () => {
  const flashSaleItem = await findFlashSale();
  const [{ id }] = flashSaleItem.slots;
  const product = (await ECMCategoryRepository.fetchFlashSaleProductList(id, 1))?.products[0];
  if (!product) throw new Error("nothing is on sale");
  read(ECMProvider).addNewProduct(product, 2);
  // Refuses each plus. Set on the prototype, it holds for whichever instance the app reads.
  const isMoreGranted = vi.spyOn(ECMProvider.prototype, "isMoreGranted").mockReturnValue(false);
  const log = vi.spyOn(appAnalytics, "logNewEventSystem");
  onTestFinished(() => {
    isMoreGranted.mockRestore();
    log.mockRestore();
  });
  await openPage("/flash_sale_detail_view", { flashSaleItem, flashSaleSliderId: id });
  const tile = page.getByRole("article").filter({ hasText: product.name });
  // From two pieces, the refused plus leaves two, the first minus leaves one and the second takes
  // out the last. "exact" keeps "Thêm" from matching longer names such as "Thêm vào giỏ hàng".
  for (const name of ["Thêm", "Bớt", "Bớt"]) await tile.getByRole("button", { name, exact: true }).click();
  await expect.element(tile.getByRole("button", { name: "Mua ngay" })).toBeVisible();
  expect(isMoreGranted).toHaveBeenCalledOnce();
  // Of the logged events only those with 007 or 008 in their code are kept. One minus is left:
  // neither the refused plus nor the last minus is among them.
  const steps = log.mock.calls.flatMap(([code, name]) => (/00[78]/.test(code) ? [name] : []));
  expect(steps).toEqual(["minus_from_cart"]);
});

/** Someone waits for the second time slot, which begins when the first one ends. The back end is busy or late at first. */
async function waitForSlot(first: "busy" | "late") {
  const flashSaleItem = await findFlashSale();
  const [running, next] = flashSaleItem.slots;
  // Both slots get the same end, a minute ahead, so there is a single moment at which the sale
  // changes over.
  running.end = next.end = Date.now() + 60_000;
  const slots = [{ ...next, type: RUNNING, end: running.end + 60_000 }];
  // The first answer is no use, either nothing or the sale as it was, and each later one has the
  // second slot running. The page must therefore ask at least twice. The spy comes after
  // findFlashSale above, which needs the real answer.
  const answer = vi
    .spyOn(FlashSaleRepository, "findFlashSale")
    .mockResolvedValue({ ...flashSaleItem, slots })
    .mockResolvedValueOnce(first === "late" ? flashSaleItem : undefined);
  // Takes the chance out of SlotWatch: it asks exactly 1000 milliseconds after the end, and its
  // first pause is 2000 * 0.75 = 1500 milliseconds.
  const chance = vi.spyOn(Math, "random").mockReturnValue(0);
  onTestFinished(() => {
    answer.mockRestore();
    chance.mockRestore();
  });
  return { flashSaleItem, running, next };
}

test("who waits on the page of a product can buy it as soon as its time slot has begun", async () => {
  const { flashSaleItem, running, next } = await waitForSlot("busy");
  const product = (await ECMCategoryRepository.fetchFlashSaleProductList(next.id, 1))?.products[0];
  if (!product) throw new Error("nothing is on sale");
  await openPage("/ecm-product-detail", { product, flashSaleItem, scheme: next });
  await expect.element(secret).toBeVisible();
  await page.getByRole("button", { name: "Thêm vào giỏ hàng" }).click();
  await expect.element(page.getByText(/Bắt đầu lúc/)).toBeVisible();
  // Only Date is faked. Timers go on as usual, so the pauses between tries and the waiting of the
  // test still pass. The time set is just when SlotWatch is due.
  vi.useFakeTimers({ toFake: ["Date"], now: running.end + 1000 });
  // The amount in the button's name shows that the slot has begun, so the click waits for the new
  // slots.
  await page.getByRole("button", { name: /Thêm vào giỏ hàng.*đ/ }).click();
  await expect.poll(() => read(ECMProvider).cartProducts).toHaveLength(1);
  expect(secret.elements()).toEqual([]);
});

test("who waits for a time slot can buy what is left as soon as it has begun", async () => {
  const { flashSaleItem, running, next } = await waitForSlot("late");
  const offers = await ECMCategoryRepository.fetchFlashSaleProductList(next.id, 1);
  if (!offers) throw new Error("nothing is on sale");
  const [first, ...others] = offers.products;
  // Gives the offers as they were until the slot begins, so that the later change can come only
  // from a new request.
  const answer = vi.spyOn(ECMCategoryRepository, "fetchFlashSaleProductList").mockResolvedValue(offers);
  onTestFinished(() => answer.mockRestore());

  await openPage("/flash_sale_detail_view", { flashSaleItem, flashSaleSliderId: next.id });
  await expect.element(secret.first()).toBeVisible();
  // One product sells out in the back end before the slot begins. It shows as sold out only if the
  // list is fetched again.
  answer.mockResolvedValue({ ...offers, products: [{ ...first, stock: 0 }, ...others] });
  vi.useFakeTimers({ toFake: ["Date"], now: running.end + 1000 });
  await expect.element(add.first()).toBeVisible();
  await expect.element(page.getByText("Đã hết hàng")).toBeVisible();
  expect(secret.elements()).toEqual([]);
});
