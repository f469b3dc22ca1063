import type { Cart, CartRefusal } from "~/model/cart/ResponseCart";
import { ProductType } from "~/model/product/ECMProduct";
import { giftTotal } from "~/model/product/productFacts";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { checkEqual } from "~/model/voucher/voucherFacts";
import { changesBetween, withGiftsOf, withinLimits } from "./cartLines";

const GIFT_ERRORS = [
  "unexpected_error_gift_giftUserMax",
  "unexpected_error_gift_count",
  "unexpected_error_gift_stock",
];

/**
 * What a refused cart becomes without what is wrong with it, the gifts as the back end last took them. Nothing where
 * that can't be told.
 */
export function correctCart(cart: Cart, refusal: CartRefusal, accepted: Cart): Cart | undefined {
  const { lines, vouchers } = cart;
  const { message, limits, wrongVouchers } = refusal;
  const isRight = ({ vouchersType }: VoucherLoyalty) => !wrongVouchers.includes(vouchersType);
  // One that another was to replace stays. It is only wrong itself when it was sent again.
  const isBefore = (voucher: VoucherLoyalty) =>
    !isRight(voucher) && !vouchers.some(sent => checkEqual(sent, voucher));
  const corrected = {
    lines: GIFT_ERRORS.includes(message)
      ? withGiftsOf(lines, accepted.lines)
      : withoutWrongOffers(withinLimits(lines, limits), refusal),
    vouchers: [...vouchers.filter(isRight), ...accepted.vouchers.filter(isBefore)],
  };
  const isOther = !vouchers.every(isRight) || changesBetween(lines, corrected.lines).length > 0;
  return isOther ? corrected : undefined;
}

/** Without the one that the back end names, and where it names none without any. */
function withoutWrongOffers(lines: Cart["lines"], { message, wrongOffer }: CartRefusal): Cart["lines"] {
  if (!message.includes("_pwp")) return lines;
  return lines.filter(
    ({ type, barcode }) => type !== ProductType.pwp || (wrongOffer !== "" && barcode !== wrongOffer),
  );
}

/** Takes out the vouchers for which the cart has become too cheap. The back end would refuse it with them. */
export function withoutMissedVouchers({ lines, vouchers }: Cart): Cart {
  const priceOf = (some: Cart["lines"]) =>
    some.reduce((sum, { price, count, gift }) => sum + price * count + giftTotal(gift), 0);
  const all = priceOf(lines);
  const forOrderVouchers = priceOf(lines.filter(({ priceVoucher = 0 }) => priceVoucher > 0));
  const isMissed = ({ vouchersType, total }: VoucherLoyalty) => {
    if (vouchersType === "PMH" || vouchersType === "FunderZuLoyalty") return total > all;
    return vouchersType === "Voucher" && forOrderVouchers > 0 && total > forOrderVouchers;
  };
  const left = vouchers.filter(voucher => !isMissed(voucher));
  return left.length < vouchers.length ? { lines, vouchers: left } : { lines, vouchers };
}
