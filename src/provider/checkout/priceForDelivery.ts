import { read } from "~/core/read";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMProvider } from "../cart/ECMProvider";

/** What counts towards a free delivery, in dong: the products without what a voucher of the shop takes off them. */
export function priceForDelivery(): number {
  const { productsTotal, vouchers, cartProducts } = read(ECMProvider);
  const hasVoucherLines = cartProducts.some(({ priceVoucher = 0 }) => priceVoucher > 0);
  const voucher = vouchers.find(
    ({ vouchersType }) => vouchersType === "PMH" || (vouchersType === "Voucher" && hasVoucherLines),
  );
  return Math.max(0, productsTotal - (voucher ? discountOf(voucher, productsTotal) : 0));
}

function discountOf({ percent, discount, cap }: VoucherLoyalty, price: number): number {
  return percent < 1 ? discount : Math.min((price * percent) / 100, cap ?? Number.POSITIVE_INFINITY);
}
