import type { Cart, CartRefusal, ErrorProduct, GiftError } from "~/model/cart/ResponseCart";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import { giftTotal } from "~/model/product/productFacts";
import { isExcluded } from "~/model/voucher/exclusion";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { checkEqual } from "~/model/voucher/voucherFacts";
import { isSameCart } from "./cartChanges";
import { placeOf, withinLimits, withLine, withoutOffers } from "./cartLines";

type Lines = Cart["lines"];

/** Mends the carts of one save. None goes out again that the back end didn't want as it was. */
export class Corrections {
  private readonly tried: Cart[] = [];

  constructor(private readonly kept: Cart) {}

  /** What a refused cart becomes without what is wrong with it. Nothing where that can't be told. */
  correct(sent: Cart, refusal: CartRefusal): Cart | undefined {
    this.tried.push(sent);
    const isTried = (corrected: Cart) => this.tried.some(other => isSameCart(other, corrected));
    return waysToCorrect(sent, refusal, this.kept).find(corrected => !isTried(corrected));
  }

  /**
   * What a cart becomes that the back end has taken, but without some vouchers. Nothing where it can stay as it is: none
   * comes back in their place.
   */
  correctVouchers(sent: Cart, missing: VoucherLoyalty[]): Cart | undefined {
    this.tried.push(sent);
    const vouchers = withoutWrongVouchers(sent.vouchers, missing, this.kept.vouchers);
    return vouchers.every(voucher => sent.vouchers.includes(voucher)) ? undefined : { ...sent, vouchers };
  }
}

/** What a refused cart can become. What takes the least away from the shopper comes first. */
function waysToCorrect({ lines, vouchers }: Cart, refusal: CartRefusal, kept: Cart): Cart[] {
  const { message, limits, wrongVouchers, wrongGift } = refusal;
  const wrong = vouchers.filter(({ vouchersType }) => wrongVouchers.includes(vouchersType));
  if (wrong.length > 0) {
    const right = vouchers.filter(voucher => !wrong.includes(voucher));
    return [withoutWrongVouchers(vouchers, wrong, kept.vouchers), right].map(vouchers => ({
      lines,
      vouchers,
    }));
  }
  const ways = wrongGift
    ? waysToCorrectGifts(lines, wrongGift, message, kept.lines)
    : message.includes("_pwp")
      ? waysToCorrectOffers(lines, refusal, kept.lines)
      : [withinLimits(lines, limits)];
  return ways.map(lines => ({ lines, vouchers }));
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

/** Gifts that are gone leave their line. Others are chosen as they last were, or go, and with them what they were for. */
function waysToCorrectGifts(lines: Lines, wrong: GiftError, message: string, kept: Lines): Lines[] {
  const ofProduct = lines.filter(({ id }) => id === wrong.productId);
  const line = ofProduct.find(hasGifts) ?? ofProduct[0];
  if (!line?.gift) return [];
  const { gift } = line;
  const without = { ...line, gift: { ...gift, list: [] } };
  if (message === "unexpected_error_gift_stock") {
    const list = gift.list.map(one =>
      one.id === wrong.id ? { ...one, count: Math.min(one.count, wrong.stock) } : one,
    );
    return [withLine(lines, { ...line, gift: { ...gift, list } }), withLine(lines, without)];
  }
  const before = kept[placeOf(kept, line)]?.gift ?? without.gift;
  return [
    withLine(lines, { ...line, gift: before }),
    withLine(lines, { ...without, count: wrong.productCount || line.count }),
  ];
}

const hasGifts = ({ gift }: ECMProduct) => gift?.list.some(({ count }) => count > 0);

/** The back end may name another offer than the one that was one too many. */
function waysToCorrectOffers(lines: Lines, { wrongOffer }: CartRefusal, kept: Lines): Lines[] {
  const offers = lines.filter(({ type }) => type === ProductType.pwp);
  const wrong = offers.filter(({ barcode }) => wrongOffer === "" || barcode === wrongOffer);
  const asBefore = (some: Lines) =>
    some.reduce((cart, line) => {
      const before = kept[placeOf(kept, line)]?.count ?? 0;
      return withLine(cart, { ...line, count: Math.min(line.count, before) });
    }, lines);
  return [
    asBefore(wrong),
    asBefore(offers),
    lines.filter(line => !wrong.includes(line)),
    withoutOffers(lines),
  ];
}

/** The back end's cart as the phone last saw it. It has no lines where nobody knows them. */
export type LastSeenCart = Pick<Cart, "vouchers"> & Partial<Cart>;

/** What the back end's own cart becomes when that is what it refuses: until then it can't be seen. */
export function correctSeenCart(refusal: CartRefusal, lastSeen: LastSeenCart): Cart | undefined {
  const { message, seen, limits, soldOut, wrongVouchers } = refusal;
  const told = seen?.listProduct ?? refusal.lines;
  const isMendable = told || soldOut.length > 0 || wrongVouchers.length > 0 || message.includes("error_pwp");
  const lines = told ?? lastSeen.lines;
  if (!isMendable || !lines) return undefined;
  const isSoldOut = ({ type, barcode }: ECMProduct) =>
    type === ProductType.quickCommerce && soldOut.includes(barcode);
  return {
    lines: withoutWrongOffers(limits.reduce(withinSeenLimit, lines), refusal).filter(
      line => !isSoldOut(line),
    ),
    vouchers: (seen ?? lastSeen).vouchers.filter(({ vouchersType }) => !wrongVouchers.includes(vouchersType)),
  };
}

/** Where a product stands there twice, its flash sale is what goes. */
function withinSeenLimit(lines: Lines, { barcode, allowed }: ErrorProduct): Lines {
  const isOnly = lines.filter(line => line.barcode === barcode).length === 1;
  const allowedOf = ({ type }: ECMProduct) => (isOnly || type === ProductType.normal ? allowed : 0);
  return lines
    .map(line =>
      line.barcode === barcode ? { ...line, count: Math.min(line.count, allowedOf(line)) } : line,
    )
    .filter(({ count }) => count > 0);
}

/** Without the one that the back end names, and where it names none without any. */
function withoutWrongOffers(lines: Lines, { message, wrongOffer }: CartRefusal): Lines {
  if (!message.includes("_pwp")) return lines;
  return lines.filter(
    ({ type, barcode }) => type !== ProductType.pwp || (wrongOffer !== "" && barcode !== wrongOffer),
  );
}

/**
 * Takes out the vouchers for which the cart has become too cheap. The back end would refuse it with them. Its lines only
 * tell which of them count for those that it had: of a new one it tells itself.
 */
export function withoutMissedVouchers(cart: Cart, kept: Cart): Cart {
  const { lines, vouchers } = cart;
  const priceOf = (some: Cart["lines"]) =>
    some.reduce((sum, { price, count, gift }) => sum + price * count + giftTotal(gift), 0);
  const all = priceOf(lines);
  const forOrderVouchers = priceOf(lines.filter(({ priceVoucher = 0 }) => priceVoucher > 0));
  const isMissed = ({ vouchersType, total }: VoucherLoyalty) => {
    if (vouchersType === "PMH" || vouchersType === "FunderZuLoyalty") return total > all;
    return vouchersType === "Voucher" && forOrderVouchers > 0 && total > forOrderVouchers;
  };
  const isNew = (voucher: VoucherLoyalty) => !kept.vouchers.some(other => checkEqual(other, voucher));
  const left = vouchers.filter(voucher => isNew(voucher) || !isMissed(voucher));
  return left.length === vouchers.length ? cart : { lines, vouchers: left };
}
