/*
 * Checks that opening the cart brings in what the server holds. One line is added and saved
 * through the provider, a cart of two lines is then written straight through the repository, and
 * openCart must make the provider's cart grow from one line to two.
 */
import { expect, test, vi } from "vitest";
import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { openCart } from "./openCart";

test("the cart opens with what another phone of the member has put into it", async () => {
  vi.spyOn(navigator, "push").mockResolvedValue(undefined);
  await startApp({ member: "0912345678" });
  const lines = (await ECMCategoryRepository.fetchProductList({}, 1))?.products.slice(0, 2) ?? [];
  const cart = read(ECMProvider);
  cart.addNewProduct(lines[0], 1);
  await cart.saveTemporaryCart();
  await ECMRepository.saveTempCartOnline({ lines: lines.map(line => ({ ...line, count: 1 })), vouchers: [] });
  // The write through the repository must not have reached the provider yet, or the growth below
  // would prove nothing about openCart.
  expect(cart.cartProducts).toHaveLength(1);
  openCart();
  // openCart returns before its request is answered, so the result has to be polled for.
  await expect.poll(() => cart.cartProducts).toHaveLength(2);
});
