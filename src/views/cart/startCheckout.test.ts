/*
 * Goes to the checkout with a flash sale line whose shown price is the reduced one, and counts the
 * messages that follow: one if the sale has ended, none if it still runs.
 */
import { expect, test, vi } from "vitest";
import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { startApp } from "~/testing/startApp";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { timeSlots } from "../../../sandbox/flash-sale/timeSlots";
import { openCheckout } from "./startCheckout";

vi.spyOn(navigator, "push").mockReturnValue(new Promise(() => {}));

test.each([
  ["has ended since", -1, 1],
  ["still runs", 0, 0],
])(
  "whoever goes on with what a flash sale that %s has sold hears of its price: %j",
  async (_, slot, times) => {
    await startApp({ member: "0912345678" });
    const cart = read(ECMProvider);
    const [apples] = (await ECMCategoryRepository.fetchProductList({}, 1))?.products ?? [];
    // An offset of -1 takes the slot before the first listed one, and 0 that first slot itself.
    const schemeId = timeSlots()[0].id + slot;
    cart.addNewProduct({ ...apples, type: 1, schemeId }, 1);
    await cart.saveTemporaryCart();
    // As the cart was shown before.
    const [line] = cart.cartProducts;
    // At 80% of the plain price the line looks as it did during the sale, so the reload that
    // openCheckout starts finds a difference only where the sale is over.
    cart.cartProducts = [{ ...line, price: apples.price * 0.8 }];
    openCheckout();
    await expect.poll(() => cart.viewStatus).toBe("complete");
    // The count comes after the cart has settled; taken earlier, the expected 0 would hold even if
    // a message were still to come.
    await cart.settled();
    expect(AppSnackBar.showFlushbar).toHaveBeenCalledTimes(times);
  },
);
