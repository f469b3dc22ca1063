import { currentMember } from "~/core/currentMember";
import type { Cart } from "~/model/cart/ResponseCart";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { withChangesOf } from "./cartLines";
import { correctCart } from "./correctCart";

/** Makes to the cart of a store that the shopper has left what changes the back end hasn't been told yet. */
export function changeOtherCart(storeId: number, before: Cart, after: Cart): () => Promise<void> {
  const member = currentMember();
  return async () => {
    const seen = await ECMRepository.loadCartOnlineBaseStore(storeId);
    if (!("data" in seen) || member !== currentMember()) return;
    const { listProduct: lines, vouchers, pwpItems } = seen.data;
    const pwpLevelId = pwpItems.find(({ isActive }) => isActive)?.id;

    const save = async (cart: Cart): Promise<void> => {
      const answer = await ECMRepository.saveTempCartOnline(cart, { storeId, pwpLevelId });
      const corrected = "refusal" in answer && correctCart(cart, answer.refusal, { lines, vouchers });
      if (corrected) await save(corrected);
    };
    await save(withChangesOf({ lines, vouchers }, before, after));
  };
}
