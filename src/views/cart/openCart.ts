import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { openMissingPage } from "../MissingPage";

/** Opens the cart. A voucher in it may have changed meanwhile: then the back end's cart is looked at again. */
export function openCart(): void {
  if (ECMRepository.listVoucherAll.length > 0) void read(ECMProvider).viewCartOnlineBaseStore();
  openMissingPage("e_your_cart");
}
