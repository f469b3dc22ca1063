/*
 * Turns a cart into the answer that the app shows, with all prices worked out anew. Each line is
 * priced first by its kind, its stock and the member's card. The total adds up these lines and
 * their paid gifts, and the discount of the vouchers is then taken off. The level of offers is
 * found separately, from the regular prices of what counts towards it. The cart itself isn't
 * changed.
 */
import type { Language } from "../core/Devices";
import { describeOnSale } from "../flash-sale/describeOnSale";
import { timeSlots } from "../flash-sale/timeSlots";
import { describeProduct } from "../product/describeProduct";
import type { Product } from "../product/products";
import { memberPriceOf, stocks, tiersOf } from "../product/traits";
import { type Cart, FLASH_SALE, type Line, OFFER, sum } from "./Cart";
import { describeVouchers, discountOf } from "./cartVouchers";
import { levelFor, levels, offerPrice, offersOf, priceForOffers } from "./offers";

/** A cart with the prices that hold now. */
export function describeCart({ lines, vouchers }: Cart, isCardMember: boolean, language: Language) {
  const listProduct = lines.map(line => describeLine(line, isCardMember, language));
  // Undefined below the lowest level. The ids are then 0, and clearPwp is 1 if the cart still has
  // offers in it.
  const level = levelFor(priceForOffers(lines));
  const discount = discountOf(lines, vouchers);
  const total = sum(listProduct, line => {
    // Gifts that cost something aren't part of the line's sub_total, so they are added here.
    return line.sub_total + sum(paidGiftsOf(line), ({ price, count }) => price * count);
  });
  return {
    listProduct,
    ...describeVouchers(vouchers, language),
    listPwp: levels.map(one => ({
      id: one.id,
      pwpId: 1,
      active: one === level ? 1 : 0,
      priceCart: one.price,
      limitTotal: one.limit,
      listproduct: offersOf(one).map(product => describeOffer(product, language)),
    })),
    idLevel: level?.id ?? 0,
    idLevelActive: level?.id ?? 0,
    clearPwp: !level && lines.some(({ type }) => type === OFFER) ? 1 : 0,
    totalPricePwp: priceForOffers(lines),
    totalPrice: total - discount,
    totalPriceFirst: total,
    totalPriceVoucher: discount,
  };
}

/** The chosen gifts of a described line that cost something. */
export const paidGiftsOf = ({ gift }: ReturnType<typeof describeLine>) =>
  Array.isArray(gift) ? [] : gift.list.filter(({ price, count }) => price * count > 0);

/**
 * The regular price moves to promotion_price. One of 33,000 is offered for 20,000: 60 percent is
 * 19,800, rounded to the nearest 500.
 */
const describeOffer = (product: Product, language: Language) => ({
  ...describeProduct(product, language),
  type: OFFER,
  price: offerPrice(product.price),
  promotion_price: product.price,
});

function describeKind({ product, type, schemeId }: Line, language: Language) {
  if (type === OFFER) return describeOffer(product, language);
  // The line must name a time slot that is running now. After its end the same line falls back to
  // the regular description and price.
  const isOnSale =
    type === FLASH_SALE && timeSlots().some(({ id, isRunning }) => isRunning && id === schemeId);
  return isOnSale ? describeOnSale(product, language) : describeProduct(product, language);
}

/** Of what there is too little, the shopper gets what is there. */
function describeLine(line: Line, isCardMember: boolean, language: Language) {
  const { product, count, type, schemeId, gifts } = line;
  // A product without an entry has no limit.
  const stock = stocks[product.id] ?? Number.POSITIVE_INFINITY;
  // Five wanted of a stock of three become three, but with a stock of 0 the wanted count stays.
  const granted = stock === 0 ? count : Math.min(count, stock);
  // The category is told under another name below, and the parent is left out.
  const { category_id, parent, ...described } = describeKind(line, language);
  // Uses the granted count, not the wanted one, so a short stock can miss a tier. The last tier
  // reached wins, which makes the order of the tiers matter.
  const tier = tiersOf(product).findLast(({ qty }) => granted >= qty);
  const hasMemberPrice = isCardMember && type !== OFFER && described.is_existed_member_price === 1;
  // Tiers replace the member price and so do nothing for a shopper without a card. If this is
  // undefined, sub_total takes the described price.
  const memberPrice = hasMemberPrice ? (tier?.price ?? memberPriceOf(product)) : undefined;
  return {
    ...described,
    category: category_id,
    count: granted,
    count_old: count,
    type,
    schemeId,
    sub_total: (memberPrice ?? described.price) * granted,
    gift: Array.isArray(described.gift)
      ? described.gift
      : {
          ...described.gift,
          list: described.gift.list.map(gift => ({ ...gift, count: gifts.get(gift.id) ?? 0 })),
        },
  };
}
