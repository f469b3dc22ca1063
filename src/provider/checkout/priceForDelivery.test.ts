/*
 * Checks what the goods are still worth after the cart's voucher, for fixed amounts, capped shares
 * and vouchers that don't count.
 */
import { expect, test } from "vitest";
import { read } from "~/core/read";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMProvider } from "../cart/ECMProvider";
import { priceForDelivery } from "./priceForDelivery";

/**
 * With `percent` at 0 the fixed `discount` is taken.
 */
const gift = (discount: number) => ({ vouchersType: "PMH", percent: 0, discount });
const part = (percent: number, cap?: number) => ({ vouchersType: "Voucher", percent, cap });

// 10% of 200,000 is 20,000: a cap of 30,000 changes nothing, one of 15,000 leaves 185,000. A gift
// of 250,000 stops at 0.
test.each<[object | undefined, number | undefined, number]>([
  [undefined, undefined, 200_000],
  [gift(50_000), undefined, 150_000],
  [gift(50_000), 200_000, 150_000],
  [gift(250_000), undefined, 0],
  [part(10, 30_000), 200_000, 180_000],
  [part(10, 15_000), 200_000, 185_000],
  [part(1), 200_000, 198_000],
  [part(10), undefined, 200_000],
  [{ ...gift(15_000), vouchersType: "Delivery" }, 200_000, 200_000],
])("with the voucher %j, for a line that counts %s towards it, goods for 200,000đ are worth %i", (...row) => {
  const [voucher, priceVoucher, worth] = row;
  const cart = read(ECMProvider);
  const line = { id: 1, price: 50_000, count: 2 } as ECMProduct;
  // One line with a `priceVoucher` is enough for a "Voucher" to count.
  cart.cartProducts = [line, { ...line, id: 2, priceVoucher }];
  cart.vouchers = voucher ? [voucher as VoucherLoyalty] : [];
  expect(priceForDelivery()).toBe(worth);
});
