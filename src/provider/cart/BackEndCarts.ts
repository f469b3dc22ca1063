import { reaction } from "mobx";
import { currentMember, sameMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { untilRunEnds } from "~/core/read";
import { memberStorage } from "~/core/storage/memberStorage";
import type { Cart, CartAnswer, ResponseCart } from "~/model/cart/ResponseCart";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { type OrderedLine, placeOf, withoutOrdered } from "./cartLines";

const KEY = "ordered_lines";

interface Ordered extends OrderedLine {
  storeId: number;
  /** How many the back end's cart had when it was last seen. */
  seen: number;
}

/**
 * The back end's carts, without what was ordered: that leaves a cart with its next save. It is noted on the phone until
 * then, or it would be ordered twice.
 */
export class BackEndCarts {
  private ordered: Ordered[] = [];
  private loaded = this.load();

  constructor() {
    untilRunEnds(reaction(currentMember, () => (this.loaded = this.load())));
  }

  /** Takes out of a store's cart what was ordered there. */
  takeOut(lines: ECMProduct[], storeId: number): void {
    const ordered = lines.map(({ id, type, count }) => ({ storeId, id, type, count, seen: count }));
    this.note([...this.ordered, ...ordered]);
  }

  /** The stores whose carts still have something that was ordered. */
  get unsettled(): number[] {
    return this.ordered.map(({ storeId }) => storeId);
  }

  async look(storeId = GlobalConfig.storeId): Promise<ResponseCart> {
    await this.loaded;
    const answer = await ECMRepository.loadCartOnlineBaseStore(storeId);
    if ("data" in answer) return { data: this.withoutOrders(answer.data, storeId) };
    if (!("refusal" in answer)) return answer;
    const { lines, seen } = answer.refusal;
    return {
      refusal: {
        ...answer.refusal,
        lines: lines && this.leaveOut(lines, storeId),
        seen: seen && this.withoutOrders(seen, storeId),
      },
    };
  }

  async save(sent: Cart, options: SaveOptions = {}): Promise<ResponseCart> {
    const { storeId = GlobalConfig.storeId } = options;
    const ordered = this.ordered.filter(line => line.storeId === storeId);
    const isEmptied = ordered.length > 0 && sent.lines.length === 0;
    const answer = await (isEmptied
      ? ECMRepository.removeTemporaryCartOnline(storeId)
      : ECMRepository.saveTempCartOnline(sent, options));
    if ("data" in answer && ordered.length > 0)
      this.note(this.ordered.filter(line => !ordered.includes(line)));
    return answer;
  }

  private withoutOrders(seen: CartAnswer, storeId: number): CartAnswer {
    const left = { ...seen, listProduct: this.leaveOut(seen.listProduct, storeId) };
    // The vouchers have gone with the order.
    return this.unsettled.includes(storeId) ? { ...left, vouchers: [], voucherDiscountTotal: 0 } : left;
  }

  /** As many go as were ordered. A line that has fewer than before has lost them already. */
  private leaveOut(lines: ECMProduct[], storeId: number): ECMProduct[] {
    const ordered = this.ordered.filter(line => line.storeId === storeId);
    if (ordered.length === 0) return lines;
    const seen = (line: Ordered) => lines[placeOf(lines, line, ordered)]?.count ?? 0;
    const left = ordered.filter(line => seen(line) >= line.seen).map(line => ({ ...line, seen: seen(line) }));
    this.note([...this.ordered.filter(line => line.storeId !== storeId), ...left]);
    return withoutOrdered(lines, left);
  }

  private note(ordered: Ordered[]): void {
    this.ordered = ordered;
    void memberStorage.keep(KEY, ordered.length > 0 ? ordered : undefined);
  }

  /** Takes up what an earlier run, or sign-in, of the member has left. */
  private async load(): Promise<void> {
    const isSame = sameMember();
    this.ordered = [];
    const noted = await memberStorage.find(KEY);
    if (isSame() && Array.isArray(noted)) this.ordered = [...noted, ...this.ordered];
  }
}

export type SaveOptions = Parameters<typeof ECMRepository.saveTempCartOnline>[1];
