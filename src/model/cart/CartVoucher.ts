import type { JsonReader } from "~/core/JsonReader";
import { readVoucherLoyalty } from "../voucher/VoucherLoyalty";

/** The kinds of voucher that a cart can hold, with the key under which the back end gives each, and wants it. */
export const voucherKinds = {
  delivery: { answered: "listVoucherDelivery", sent: "listVoucherDelivery" },
  order: { answered: "listVoucher", sent: "listVoucher" },
  /** A gift voucher. */
  pmh: { answered: "listPmh", sent: "listPmh" },
  zuLoyalty: { answered: "listVoucherZuLoyalty", sent: "listLoyaltyZuVoucher" },
  loyalty: { answered: "listVoucherLoyalty", sent: "listLoyaltyVoucher" },
} as const;

export type VoucherKind = keyof typeof voucherKinds;

/** A voucher that lowers the price of a cart, or of its delivery. */
export type CartVoucher = ReturnType<typeof readCartVoucher>;
export const readCartVoucher = (json: JsonReader, kind: VoucherKind) => ({
  ...readVoucherLoyalty(json),
  kind,
  code: json.text("code", ""),
  title: json.text("title", ""),
  /** What the cart must cost at least, in dong. */
  total: json.looseInt("total"),
  /** What it takes off, in dong, or as a part of the price. */
  discount: json.looseInt("discount"),
  discountAmount: json.looseInt("discountAmount"),
  percent: json.looseInt("percent"),
  /** Names it to the loyalty programme. */
  token: json.object("tokenInfo", undefined)?.text("token", "") ?? "",
});

/** What a voucher takes off: "-10%" or "-đ20k". */
export function formatDiscount({ kind, discount, discountAmount, percent }: CartVoucher): string {
  const isOfProgramme = kind === "pmh" || kind === "zuLoyalty" || kind === "loyalty";
  if (!isOfProgramme && kind !== "delivery" && percent > 0) return `-${percent}%`;
  const amount = isOfProgramme ? discountAmount || discount : discount;
  return amount % 1000 === 0 ? `-đ${amount / 1000}k` : `-đ${amount}`;
}

/** What names a voucher to the cart's back end. */
export function nameVoucher({ kind, code, id, title, token }: CartVoucher): unknown {
  return kind === "zuLoyalty" || kind === "loyalty" ? { title, token } : code || id;
}
