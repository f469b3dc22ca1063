import type { Cart, CartRefusal, ErrorProduct } from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import { giftTotal } from "~/model/product/productFacts";
import { isExcluded } from "~/model/voucher/exclusion";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { checkEqual } from "~/model/voucher/voucherFacts";
import { changesBetween, withGiftsOf, withinLimits } from "./cartLines";

const GIFT_ERRORS = [
  "unexpected_error_gift_giftUserMax",
  "unexpected_error_gift_count",
  "unexpected_error_gift_stock",
];

/**
 * What a refused cart becomes without what is wrong with it. Nothing where that can't be told.
 */
export function correctCart(cart: Cart, refusal: CartRefusal, accepted: Cart): Cart | undefined {
  const { lines, vouchers } = cart;
  const { message, limits, wrongVouchers } = refusal;
  const wrong = vouchers.filter(({ vouchersType }) => wrongVouchers.includes(vouchersType));
  const corrected = {
    lines: GIFT_ERRORS.includes(message)
      ? withRightGifts(lines, accepted.lines, refusal)
      : withoutWrongOffers(withinLimits(lines, limits), refusal),
    vouchers: withoutWrongVouchers(vouchers, wrong, accepted.vouchers),
  };
  const isOther = wrong.length > 0 || changesBetween(lines, corrected.lines).length > 0;
  return isOther ? corrected : undefined;
}

/**
 * What a cart becomes that the back end has taken, but without some vouchers. Nothing where it can stay as it is: none
 * comes back in their place.
 */
export function correctVouchers(cart: Cart, missing: VoucherLoyalty[], accepted: Cart): Cart | undefined {
  const vouchers = withoutWrongVouchers(cart.vouchers, missing, accepted.vouchers);
  return vouchers.every(voucher => cart.vouchers.includes(voucher)) ? undefined : { ...cart, vouchers };
}

/** The back end only names types. What it has taken before is wrong itself where nothing of them is new. */
function withoutWrongVouchers(vouchers: VoucherLoyalty[], wrong: VoucherLoyalty[], before: VoucherLoyalty[]) {
  const added = wrong.filter(voucher => !before.some(other => checkEqual(other, voucher)));
  return withoutVouchers(vouchers, added.length > 0 ? added : wrong, before);
}

/** Takes some vouchers out. Those of the cart before stay that they were to take the place of. */
function withoutVouchers(vouchers: VoucherLoyalty[], wrong: VoucherLoyalty[], before: VoucherLoyalty[]) {
  const left = vouchers.filter(voucher => !wrong.includes(voucher));
  const isReplaced = (voucher: VoucherLoyalty) =>
    wrong.some(other => isExcluded(other, voucher)) &&
    !left.some(other => isExcluded(other, voucher)) &&
    !vouchers.some(other => checkEqual(other, voucher));
  return [...left, ...before.filter(isReplaced)];
}

/** The gifts as the back end last took them. Those that it doesn't take any more go, so that the rest can change. */
function withRightGifts(lines: Cart["lines"], accepted: Cart["lines"], { wrongGiftsOf }: CartRefusal) {
  const asBefore = withGiftsOf(lines, accepted);
  if (changesBetween(lines, asBefore).length > 0) return asBefore;
  return withGiftsOf(
    lines,
    lines.filter(({ id }) => id !== wrongGiftsOf),
  );
}

/** What the back end's own cart becomes when that is what it refuses: until then it can't be seen. */
export function correctSeenCart(refusal: CartRefusal, known: Cart): Cart | undefined {
  const { message, lines, limits, soldOut, wrongVouchers } = refusal;
  const isMendable = lines || soldOut.length > 0 || wrongVouchers.length > 0 || message.includes("error_pwp");
  if (!isMendable) return undefined;
  const isSoldOut = ({ type, barcode }: ECMProduct) =>
    type === ProductType.quickCommerce && soldOut.includes(barcode);
  return {
    lines: withoutWrongOffers(limits.reduce(withinSeenLimit, lines ?? known.lines), refusal).filter(
      line => !isSoldOut(line),
    ),
    vouchers: known.vouchers.filter(({ vouchersType }) => !wrongVouchers.includes(vouchersType)),
  };
}

/** Where a product stands there twice, its flash sale is what goes. */
function withinSeenLimit(lines: Cart["lines"], { barcode, allowed }: ErrorProduct): Cart["lines"] {
  const isOnly = lines.filter(line => line.barcode === barcode).length === 1;
  const allowedOf = ({ type }: ECMProduct) => (isOnly || type === ProductType.normal ? allowed : 0);
  return lines
    .map(line =>
      line.barcode === barcode ? { ...line, count: Math.min(line.count, allowedOf(line)) } : line,
    )
    .filter(({ count }) => count > 0);
}

/** Without the one that the back end names, and where it names none without any. */
function withoutWrongOffers(lines: Cart["lines"], { message, wrongOffer }: CartRefusal): Cart["lines"] {
  if (!message.includes("_pwp")) return lines;
  return lines.filter(
    ({ type, barcode }) => type !== ProductType.pwp || (wrongOffer !== "" && barcode !== wrongOffer),
  );
}

/** Takes out the vouchers for which the cart is too cheap. The back end would refuse it with them. */
export function withoutMissedVouchers(cart: Cart, accepted: Cart): Cart {
  const { lines, vouchers } = cart;
  const priceOf = (some: Cart["lines"]) =>
    some.reduce((sum, { price, count, gift }) => sum + price * count + giftTotal(gift), 0);
  const all = priceOf(lines);
  const forOrderVouchers = priceOf(lines.filter(({ priceVoucher = 0 }) => priceVoucher > 0));
  const isMissed = ({ vouchersType, total }: VoucherLoyalty) => {
    if (vouchersType === "PMH" || vouchersType === "FunderZuLoyalty") return total > all;
    return vouchersType === "Voucher" && forOrderVouchers > 0 && total > forOrderVouchers;
  };
  const missed = vouchers.filter(isMissed);
  if (missed.length === 0) return cart;
  const before = accepted.vouchers.filter(voucher => !isMissed(voucher));
  return { lines, vouchers: withoutVouchers(vouchers, missed, before) };
}
