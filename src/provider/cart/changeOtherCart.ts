import { lost } from "~/core/Answer";
import { currentMember } from "~/core/currentMember";
import { activeLevel } from "~/model/cart/PWPItem";
import type { Cart, ResponseCart } from "~/model/cart/ResponseCart";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { type KnownCart, withChangesOf } from "./cartChanges";
import { saveCorrected } from "./saveCorrected";

/** So often a cart that can be seen must fail to take changes before these are given up: others wait for them. */
const MOST_FAILURES = 3;

/**
 * Makes changes to a back end's cart that the shopper doesn't see any more, or has on another phone. What else it holds
 * stays.
 */
export function changeOtherCart(
  storeId: number,
  before: KnownCart,
  after: Cart,
  mostFailures = MOST_FAILURES,
): () => Promise<ResponseCart> {
  const member = currentMember();
  let failures = 0;
  return async () => {
    const seen = await ECMRepository.loadCartOnlineBaseStore(storeId);
    if (member !== currentMember()) return lost();
    if (!("data" in seen)) return seen;
    const { listProduct: lines, vouchers } = seen.data;
    const pwpLevelId = activeLevel(seen.data)?.id;
    const cart = { lines, vouchers };
    const answer = await saveCorrected(withChangesOf(cart, before, after), cart, { storeId, pwpLevelId });
    if ("failure" in answer) failures += 1;
    return failures < mostFailures ? answer : seen;
  };
}
