import { currentMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { memberStorage } from "~/core/storage/memberStorage";
import { readECMProduct, writeECMProduct } from "~/model/product/ECMProduct";
import type { Identity } from "./cartLines";
import { forgetOrder, type OrderedLines } from "./forgetOrder";

const KEY = "ordered_lines";

interface Change {
  storeId: number;
  /** Gives whether it is done. */
  make: () => Promise<boolean>;
  /** The order that it is about. */
  order?: OrderedLines;
  failures: number;
}

/** After so many failures a cart is shown all the same, without what was ordered. */
const MOST_FAILURES = 3;

/**
 * What the back end's carts must still get before they are looked at. What can't be done is tried again each time. An
 * order that stayed in a cart would be ordered twice: those are kept on the phone until they are done.
 */
export class OwedChanges {
  private changes: Change[] = [];

  add(storeId: number, make: Change["make"]): void {
    this.changes.push({ storeId, make, failures: 0 });
  }

  addOrder(order: OrderedLines): void {
    this.changes.push(changeFor(order));
    this.keepOrders();
  }

  /** What was ordered in a store and hasn't left its cart yet. */
  orderedIn(storeId: number): Identity[] {
    return this.changes.flatMap(({ order }) => (order?.storeId === storeId ? order.ordered : []));
  }

  /** Told that the back end's cart of a store is just what it should be. */
  settleOrders(storeId: number): void {
    if (!this.changes.some(change => change.order && change.storeId === storeId)) return;
    this.changes = this.changes.filter(change => !change.order || change.storeId !== storeId);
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
    if (Array.isArray(kept) && member === currentMember())
      this.changes = [...kept.flatMap(readOrder).map(changeFor), ...this.changes];
  }

  /** Makes each store's in their order. Gives whether the cart of the current store can be looked at. */
  async make(): Promise<boolean> {
    const failed = new Set<number>();
    for (const change of [...this.changes]) {
      // A later one may have put in again what an earlier one takes out.
      if (failed.has(change.storeId)) continue;
      if (!(await change.make())) {
        change.failures += 1;
        failed.add(change.storeId);
      } else if (this.changes.includes(change)) {
        this.changes = this.changes.filter(other => other !== change);
        if (change.order) this.keepOrders();
      }
    }
    return this.changes.every(
      ({ storeId, order, failures }) =>
        storeId !== GlobalConfig.storeId || (order && failures >= MOST_FAILURES),
    );
  }

  private keepOrders(): void {
    const orders = this.changes.flatMap(({ order }) => order ?? []);
    const kept = orders.map(order => ({ ...order, left: order.left.map(writeECMProduct) }));
    void memberStorage.keep(KEY, kept.length > 0 ? kept : undefined);
  }
}

/** One that can't be read, as another version of the app may have kept it, counts as none. */
function readOrder({ storeId, ordered, left }: Record<keyof OrderedLines, unknown>): OrderedLines[] {
  try {
    const lines = (left as object[]).map(line => readECMProduct(new JsonReader(line)));
    return [{ storeId: Number(storeId), ordered: [...(ordered as Identity[])], left: lines }];
  } catch {
    return [];
  }
}

const changeFor = (order: OrderedLines): Change => ({
  storeId: order.storeId,
  make: forgetOrder(order),
  order,
  failures: 0,
});
