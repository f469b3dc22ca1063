import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { openMissingPage } from "../MissingPage";

/** Opens the cart. A voucher in it may have changed meanwhile: then the back end's cart is looked at first. */
export async function openCart(): Promise<void> {
  if (ECMRepository.listVoucherAll.length > 0) await read(ECMProvider).viewCartOnlineBaseStore();
  openMissingPage("/cart");
}
