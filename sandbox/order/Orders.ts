import { PICK_UP_NAME } from "../checkout/delivery";
import type { Language } from "../core/Devices";
import { moment } from "../core/day";
import type { Member } from "../member/Member";
import type { ProgrammeVoucher } from "../voucher/vouchers";
import type { NewOrder, Order } from "./Order";
import { pastOrders } from "./pastOrders";

/** The steps of an order, by their number. */
export const STEPS = ["pending", "confirmed", "preparing", "delivering", "finished", "cancelled"];
const STEP_NAMES = {
  vi: ["Chờ xác nhận", "Đã xác nhận", "Đang chuẩn bị", "Đang giao hàng", "Đã giao", "Đã hủy"],
  en: ["Pending", "Confirmed", "Preparing", "Delivering", "Delivered", "Cancelled"],
};
const FETCHED = { vi: "Đã nhận hàng", en: "Picked up" };
const DELIVERING = 3;
export const FINISHED = 4;
const CANCELLED = 5;
/** Milliseconds. */
const STEP = 60_000;

const isFetched = ({ shipping }: Order) => shipping === PICK_UP_NAME;
const waitsForPayment = ({ payment }: Order) => payment.token !== "" && !payment.isPaid;

/** What the shopper is told of a step. */
export const nameOfStep = (order: Order, status: number, language: Language) =>
  isFetched(order) && status === FINISHED ? FETCHED[language] : STEP_NAMES[language][status];

/** Everybody's online orders. A new one moves on by itself, once it is paid or needn't be. */
export class Orders {
  private readonly books = new Map(Object.entries(pastOrders()));
  private lastId = 700_300;

  /** `tell` sends the news of a step to the shopper. */
  constructor(private readonly tell: (order: Order) => void) {}

  /** Newest first. */
  of({ username }: Member): Order[] {
    return this.books.get(username) ?? [];
  }

  all(): Order[] {
    return [...this.books.values()].flat();
  }

  find(isIt: (order: Order) => boolean): Order | undefined {
    return this.all().find(isIt);
  }

  /** Whether a voucher went with an order that is paid, or needn't be. */
  isUsedUp(voucher: ProgrammeVoucher, member: Member): boolean {
    return this.of(member).some(
      order =>
        order.programmeVouchers.includes(voucher) && order.status !== CANCELLED && !waitsForPayment(order),
    );
  }

  place(member: Member, order: NewOrder): Order {
    this.lastId += 1;
    const placed = { ...order, id: this.lastId, status: 0, moves: [{ status: 0, at: moment() }] };
    this.books.set(member.username, [placed, ...this.of(member)]);
    this.startMoving(placed);
    return placed;
  }

  pay(order: Order): void {
    order.payment.isPaid = true;
    this.startMoving(order);
  }

  cancel(order: Order, reason: Order["reason"]): void {
    moveTo(order, CANCELLED);
    order.reason = reason;
  }

  /** Takes an order to its next step. */
  moveOn(order: Order): void {
    if (order.status >= FINISHED) return;
    // Nobody brings what the shopper fetches.
    moveTo(order, order.status + (isFetched(order) && order.status + 1 === DELIVERING ? 2 : 1));
    this.tell(order);
  }

  private startMoving(order: Order): void {
    if (waitsForPayment(order)) return;
    const timer: { unref?: () => void } | number = setTimeout(() => {
      this.moveOn(order);
      if (order.status < FINISHED) this.startMoving(order);
    }, STEP);
    // It doesn't keep a test's process alive.
    if (typeof timer === "object") timer.unref?.();
  }
}

function moveTo(order: Order, status: number): void {
  order.status = status;
  order.moves.push({ status, at: moment() });
}
