import type { ECMProduct } from "../product/ECMProduct";
import type { PlacedOrder } from "./PlacedOrder";
import type { PaymentType } from "./payments";

/** Under which a member's open order is kept. */
export const OPEN_ORDER = "open_order";

/** An order as it goes out, as much as the app needs to know when it is started anew. */
export interface Sending {
  /** In dong. */
  total: number;
  /** What the member spends on it. */
  points: number;
  paymentType: PaymentType;
  isInstantDelivery: boolean;
  storeId: number;
  storeName: string;
  lines: ECMProduct[];
}

/** What it is found by where its answer gets lost. */
interface Traces {
  /** The day on which it was sent, as the list of orders writes it. */
  day: string;
  /** When that was, in milliseconds. An earlier release hasn't noted it. */
  sentAt?: number;
  /** The numbers of the orders before it, where they could be had. */
  before?: string[];
}

/**
 * How an order stands:
 * - "sent": nobody knows whether the back end has it. It is on its way, or its answer got lost;
 * - "missing": the back end doesn't have it;
 * - "likely": the back end has one that may be it, or an earlier one. Only the shopper knows;
 * - "unpaid": it waits for its payment;
 * - "done": nothing is left to do. The courier is paid at the door, or the payment has come;
 * - "off": it was called off.
 */
export type Standing =
  | { state: "sent" | "missing"; id?: undefined }
  | ({ state: "likely" | "unpaid" | "done" | "off" } & PlacedOrder);

export type SentOrder = Sending & Traces & Standing;
/** One that the back end has. */
export type KnownOrder = Extract<SentOrder, PlacedOrder>;
