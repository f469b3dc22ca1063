import { sameMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { activeLevel } from "~/model/cart/PWPItem";
import type { Cart } from "~/model/cart/ResponseCart";
import { BackEndCarts } from "./BackEndCarts";
import { type KnownCart, withChangesSince } from "./cartChanges";
import { saveCorrected } from "./saveCorrected";

/** The cart of a store as the shopper has left it. */
export interface LeftCart {
  cart: Cart;
  /** The back end's, as far as it was known. */
  known: KnownCart;
  /** What the shopper goes back to where the changes can't be saved. */
  kept: Cart;
}

/** What the back end must still be told of the carts of stores that were left. */
export class OwedChanges {
  private readonly carts = new Map<number, LeftCart>();

  add(storeId: number, left: LeftCart): void {
    this.carts.set(storeId, left);
  }

  /** For who is back in a store, and goes on with its cart. */
  take(storeId: number): LeftCart | undefined {
    const left = this.carts.get(storeId);
    this.carts.delete(storeId);
    return left;
  }

  /** Nobody but the member can make them. */
  forget(): void {
    this.carts.clear();
  }

  /**
   * Changes each store's cart, and leaves what else it holds. What the back end refuses it would refuse again. All else
   * that can't be done is tried once more the next time.
   */
  async make(): Promise<void> {
    const isSame = sameMember();
    const backEnd = read(BackEndCarts);
    for (const storeId of new Set([...this.carts.keys(), ...backEnd.unsettled])) {
      if (storeId === GlobalConfig.storeId) continue;
      const left = this.carts.get(storeId);
      let answer = await backEnd.look(storeId);
      if (!isSame()) return;
      if ("data" in answer) {
        const { listProduct: lines, vouchers } = answer.data;
        const seen = { lines, vouchers };
        const changed = left ? withChangesSince(seen, left.known, left.cart) : seen;
        const pwpLevelId = activeLevel(answer.data)?.id;
        answer = await saveCorrected(changed, seen, { storeId, pwpLevelId });
      }
      if (!("failure" in answer) && this.carts.get(storeId) === left) this.carts.delete(storeId);
    }
  }
}
