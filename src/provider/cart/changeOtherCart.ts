import { currentMember } from "~/core/currentMember";
import type { Cart } from "~/model/cart/ResponseCart";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { withChangesOf } from "./cartLines";
import { saveCorrected } from "./saveCorrected";

/** Makes to the cart of a store that the shopper has left what changes the back end hasn't been told yet. */
export function changeOtherCart(storeId: number, before: Cart, after: Cart): () => Promise<void> {
  const member = currentMember();
  return async () => {
    const seen = await ECMRepository.loadCartOnlineBaseStore(storeId);
    if (!("data" in seen) || member !== currentMember()) return;
    const { listProduct: lines, vouchers, pwpItems } = seen.data;
    const pwpLevelId = pwpItems.find(({ isActive }) => isActive)?.id;
    const cart = { lines, vouchers };
    await saveCorrected(withChangesOf(cart, before, after), cart, { storeId, pwpLevelId });
  };
}
