import { currentMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { memberStorage } from "~/core/storage/memberStorage";
import { readECMProduct, writeECMProduct } from "~/model/product/ECMProduct";
import { forgetOrder, type OrderedLines } from "./forgetOrder";

const KEY = "ordered_lines";

interface Change {
  storeId: number;
  /** Gives whether it is done. */
  make: () => Promise<boolean>;
  /** The order that it is about. */
  order?: OrderedLines;
}

/**
 * What the back end's carts must still get before they are looked at. What can't be done is tried again each time. An
 * order that stayed in a cart would be ordered twice: those are kept on the phone until they are done.
 */
export class OwedChanges {
  private changes: Change[] = [];

  add(storeId: number, make: Change["make"]): void {
    this.changes.push({ storeId, make });
  }

  addOrder(order: OrderedLines): void {
    this.changes.push(changeFor(order));
    this.keepOrders();
  }

  /** Nobody but the member can make them. Their orders wait for them. */
  forget(): void {
    this.changes = [];
  }

  /** Takes up the member's orders that an earlier run, or sign-in, has left. */
  async restore(): Promise<void> {
    const member = currentMember();
    const kept = await memberStorage.find(KEY);
    if (!Array.isArray(kept) || member !== currentMember()) return;
    const orders = kept.map(({ left, ...order }) => ({
      ...order,
      left: left.map((line: object) => readECMProduct(new JsonReader(line))),
    }));
    this.changes = [...orders.map(changeFor), ...this.changes];
  }

  /** Makes each store's in their order. Gives whether the cart of the current store has got all that it must. */
  async make(): Promise<boolean> {
    const failed = new Set<number>();
    for (const change of [...this.changes]) {
      // A later one may have put in again what an earlier one takes out.
      if (failed.has(change.storeId)) continue;
      if (!(await change.make())) failed.add(change.storeId);
      else if (this.changes.includes(change)) {
        this.changes = this.changes.filter(other => other !== change);
        if (change.order) this.keepOrders();
      }
    }
    return this.changes.every(({ storeId }) => storeId !== GlobalConfig.storeId);
  }

  private keepOrders(): void {
    const orders = this.changes.flatMap(({ order }) => order ?? []);
    const kept = orders.map(order => ({ ...order, left: order.left.map(writeECMProduct) }));
    memberStorage.keep(KEY, kept.length > 0 ? kept : undefined);
  }
}

const changeFor = (order: OrderedLines): Change => ({
  storeId: order.storeId,
  make: forgetOrder(order),
  order,
});
