/*
 * Runs the voucher flow against the started app: a refusal, using and putting back a voucher, and
 * a partly accepted selection. The helpers fill the cart and look vouchers up by id, and the tests
 * then compare titles in ECMProvider with what the page shows. The texts expected are Vietnamese,
 * so the tests depend on that language being active.
 */
import { beforeEach, expect, test } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { openPage } from "~/testing/openPage";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { tellRefusals } from "~/views/cart/tellRefusals";
import { applyVouchers, useInCart } from "./applyVouchers";

/**
 * Exact matching keeps a name from also finding buttons whose longer label contains it.
 */
const button = (name: string) => page.getByRole("button", { name, exact: true });

// The arrow returns what startApp gives; if that is a promise, Vitest waits for it before the test
// begins.
beforeEach(() => startApp({ member: "0912345678" }));

/** So much that every voucher can be used. */
async function fillCart() {
  // A fetch without a result leaves the list empty, and the cart with it. Otherwise up to six
  // products go in, three of each, so 18 pieces at most.
  const products = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  for (const product of products.slice(0, 6)) read(ECMProvider).addNewProduct(product, 3);
  // Awaited so that the cart is saved before a test asks for vouchers.
  await read(ECMProvider).saveTemporaryCart();
}

const namesInCart = () => read(ECMProvider).vouchers.map(({ title }) => title);

/**
 * Throws for an unknown id, so that a test stops at the lookup and not later at a confusing
 * expectation.
 */
async function findVoucher(wanted: number) {
  const vouchers = await VoucherRepository.fetchAllVoucher(false);
  const voucher = vouchers?.find(({ id }) => id === wanted);
  if (!voucher) throw new Error("no such voucher");
  return voucher;
}

// The cart is left unfilled on purpose, which is the reason the second text gives. The stack then
// shows the dialog lying over the cart, with the listing still beneath.
test("a voucher that the cart can't have is refused with a reason", async () => {
  tellRefusals();
  await openPage("/voucher_listing");
  await useInCart(await findVoucher(1));
  await expect.element(page.getByText("Không thể áp dụng phiếu ưu đãi")).toBeVisible();
  await expect.element(page.getByText("Giỏ hàng đang trống.")).toBeVisible();
  // It stays until it is read.
  expect(navigator.stack.map(({ name, kind }) => name ?? kind)).toEqual([
    "/voucher_listing",
    "/cart",
    "dialog",
  ]);
});

test("a voucher of the shop is used, and then kept for later", async () => {
  await fillCart();
  // Voucher 3 is in the cart beforehand, so the test can tell that voucher 6 joins it and later
  // leaves without taking it along.
  await read(ECMProvider).chooseVouchers([await findVoucher(3)]);
  await openPage("/home");
  void navigator.push("/voucher_details", { voucher: await findVoucher(6) });
  await button("Lưu").last().click();
  await button("Dùng ngay").click();
  // Polled, because the click returns before the cart has changed.
  await expect.poll(namesInCart).toEqual(["Giảm 15,000đ phí giao hàng", "Cỏ Lành giảm 20,000đ"]);
  expect(navigator.pageName).toBe("/cart");

  // Opened again from the cart, where the same voucher now offers to be kept for later; afterwards
  // the cart is in front again.
  void navigator.push("/voucher_details", { voucher: await findVoucher(6) });
  await button("Để dùng sau").click();
  await expect.poll(namesInCart).toEqual(["Giảm 15,000đ phí giao hàng"]);
  await expect.poll(() => navigator.pageName).toBe("/cart");
});

test("where the store doesn't deliver, only the voucher for the delivery is left out", async () => {
  await fillCart();
  await openPage("/cart");
  // On its own the delivery voucher leaves nothing to apply, so the result is false and the reason
  // is shown.
  expect(await applyVouchers([await findVoucher(3)])).toBe(false);
  await expect.element(page.getByText("ngoài phạm vi giao hàng")).toBeVisible();
  // With a second voucher that can be used, the result is true, and the cart holds that one alone.
  expect(await applyVouchers([await findVoucher(3), await findVoucher(6)])).toBe(true);
  expect(namesInCart()).toEqual(["Cỏ Lành giảm 20,000đ"]);
});
