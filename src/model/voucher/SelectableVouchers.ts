import type { JsonReader } from "~/core/JsonReader";
import { compare } from "./VoucherListing";
import { readVoucherLoyalty } from "./VoucherLoyalty";
import { expiryOf } from "./voucherFacts";

/** The vouchers that the member can use for the cart, those that end first in front. */
export type SelectableVouchers = ReturnType<typeof readSelectableVouchers>;
export const readSelectableVouchers = (json: JsonReader) => ({
  delivery: readVouchers(json, "deliveryCoupons"),
  discount: readVouchers(json, "discountCoupons"),
  programme: readVouchers(json, "quillCoupons"),
});

const readVouchers = (json: JsonReader, key: string) =>
  json
    .list(key, voucher => readVoucherLoyalty(voucher), [])
    .sort((one, other) => compare(expiryOf(one), expiryOf(other)));
