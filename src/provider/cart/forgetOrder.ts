import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { type Identity, placeOf } from "./cartLines";
import { changeOtherCart } from "./changeOtherCart";
import { saveCorrected } from "./saveCorrected";

/** What was ordered in a store, and what its cart on the phone then still had. */
export interface OrderedLines {
  storeId: number;
  ordered: Identity[];
  left: ECMProduct[];
}

/**
 * Takes out of a back end's cart what was ordered, with all vouchers, and leaves what another phone has put in since. Of
 * a cart that can't be seen only that stays which the phone had. Gives whether that is done.
 */
export function forgetOrder({ storeId, ordered, left }: OrderedLines): () => Promise<boolean> {
  // More of the same may have been put in while the order was on its way.
  const more = left.filter(line => placeOf(ordered, line, left) !== -1);
  const before = { lines: [], unknown: ordered };
  const takeOut = changeOtherCart(storeId, before, { lines: more, vouchers: [] }, Number.POSITIVE_INFINITY);
  return async () => {
    const answer = await takeOut();
    if (!("refusal" in answer)) return "data" in answer;
    if (left.length === 0) return (await ECMRepository.removeTemporaryCartOnline(storeId)) === true;
    const cart = { lines: left, vouchers: [] };
    return "data" in (await saveCorrected(cart, cart, { storeId }));
  };
}
