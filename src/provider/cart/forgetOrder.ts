import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { changeOtherCart } from "./changeOtherCart";

/**
 * Takes out of a back end's cart what was ordered, with all vouchers, and leaves what another phone has put in since. A
 * cart that can't be seen goes altogether. Gives whether that is done.
 */
export function forgetOrder(storeId: number, lines: ECMProduct[]): () => Promise<boolean> {
  const takeOut = changeOtherCart(storeId, { lines }, { lines: [], vouchers: [] });
  return async () => {
    const answer = await takeOut();
    if (!("refusal" in answer)) return "data" in answer;
    return (await ECMRepository.removeTemporaryCartOnline(storeId)) === true;
  };
}
