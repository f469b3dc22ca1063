import { expect, onTestFinished } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { navigator } from "~/ui/navigator/Navigator";
// The first test would load it, which takes its time on a busy machine.
import "~/views/checkout/ECMOnePageCheckout";
import { openPage } from "./openPage";
import { sandbox } from "./sandbox";
import { startApp } from "./startApp";

export const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).last();
/** The button that orders, whoever is paid. */
export const orderButton = () => button(/^(Đặt hàng|Thanh toán)$/);
export const linesInCart = () => read(ECMProvider).cartProducts.length;

/** Every order of this test: whether it stands, and whether it is paid. */
export async function orders(): Promise<string[]> {
  const placed = (await sandbox.orders()).filter(({ id }) => id > 700_300);
  return placed.map(({ status, payment }) =>
    status === 5 ? "cancelled" : payment.isPaid ? "paid" : "placed",
  );
}

/** Puts something into the cart of the current store that is dear enough to come within the hour. */
export async function fillCart(): Promise<void> {
  const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
  read(ECMProvider).addNewProduct(apples, 6);
  await read(ECMProvider).saveTemporaryCart();
  // What is still being taken out for an order would go out of the next test's cart.
  onTestFinished(() => read(ECMProvider).settled());
}

/** Opens a member's checkout over the home, with a cart that can come within the hour. */
export async function openCheckout(): Promise<void> {
  await startApp({ member: "0912345678", store: 1 });
  await fillCart();
  await openPage("/home");
  void navigator.push("/ecm-one-page-checkout-view");
  await expect.element(page.getByRole("heading", { name: "Phương thức thanh toán" })).toBeInTheDocument();
  const fastest = page.getByRole("button", { name: "Giao nhanh 1 giờ", exact: true }).first();
  await expect.element(fastest).toHaveAttribute("aria-pressed", "true");
}
