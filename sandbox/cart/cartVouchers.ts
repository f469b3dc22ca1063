/*
 * Finds the vouchers that a request names, tells why they can't be used, and works out what they
 * take off. Names are first matched to vouchers, and those without a match are kept as faults for
 * later. The shop's vouchers are checked before the programme's, whose faults are told in a list
 * of messages instead of a key. The discount and the description take the vouchers as already
 * checked. Prices come from priceOf, so offers add nothing to a minimum or a discount.
 */
import type { Language } from "../core/Devices";
import { leafletVouchers } from "../voucher/shopVouchers";
import { describeVoucher, isNow, type ProgrammeVoucher, type Voucher, vouchers } from "../voucher/vouchers";
import { type Line, priceOf, sum } from "./Cart";
import type { Refusal } from "./findFault";

/** The vouchers that a cart holds, and how many of those named in it the shop doesn't know, by type. */
export interface CartVouchers {
  shop: Voucher[];
  /**
   * One entry for each name without a match, so two unknown codes of a kind are two faults.
   */
  unknown: Voucher["type"][];
  programme: ProgrammeVoucher[];
  /**
   * False as soon as the number of vouchers found differs from the number of tokens named.
   */
  isProgrammeKnown: boolean;
}

/** What the keys of a request hold: the codes or ids of the shop's vouchers, and the programme's with their tokens. */
interface Named {
  listVoucher: unknown[];
  listPmh: unknown[];
  listVoucherDelivery: unknown[];
  listLoyaltyZuVoucher?: unknown[];
  listLoyaltyVoucher?: unknown[];
}

const BRAND = 1;
const PURCHASE = 2;
const DELIVERY = 3;

/**
 * Known, though empty, so that a cart without vouchers has no fault.
 */
export const noVouchers: CartVouchers = { shop: [], unknown: [], programme: [], isProgrammeKnown: true };

export function findVouchers(named: Named, issued: ProgrammeVoucher[]): CartVouchers {
  // The voucher must be of the type of the list it was named in and hold now, so a delivery
  // voucher named in listVoucher is unknown. The comparison is strict: an id of 12 isn't found by
  // the text "12".
  const ofShop = ([type, names]: [Voucher["type"], unknown[]]) =>
    names.map(name => ({
      type,
      voucher: [...vouchers, ...leafletVouchers].find(
        one => isNow(one) && one.type === type && [one.code, one.tillCode, one.id].includes(name as string),
      ),
    }));
  const shop = (
    [
      [BRAND, named.listVoucher],
      [PURCHASE, named.listPmh],
      [DELIVERY, named.listVoucherDelivery],
    ] as [Voucher["type"], unknown[]][]
  ).flatMap(ofShop);
  const tokens = [...(named.listLoyaltyZuVoucher ?? []), ...(named.listLoyaltyVoucher ?? [])].map(
    voucher => (voucher as { token?: unknown }).token,
  );
  // Filters what was issued and not the tokens, so a token named twice yields one voucher for two
  // tokens and isn't taken as known.
  const programme = issued.filter(({ token }) => tokens.includes(token));
  return {
    shop: shop.flatMap(({ voucher }) => voucher ?? []),
    unknown: shop.flatMap(({ type, voucher }) => (voucher ? [] : type)),
    programme,
    isProgrammeKnown: programme.length === tokens.length,
  };
}

const names = { [BRAND]: "errorVoucher", [PURCHASE]: "errorPmh", [DELIVERY]: "errorVoucherDelivery" };

/** Why the vouchers can't be used with these lines. Where several can't, only their kinds are told. */
export function findVoucherFault(
  lines: Line[],
  chosen: CartVouchers,
  language: Language,
): Refusal | undefined {
  // The type goes with each fault so that several can be sorted into their lists.
  const faults = [
    ...chosen.unknown.map(type => ({ type, ...refuse(type, "id") })),
    ...chosen.shop.flatMap(voucher => {
      const fault = findFaultOf(voucher, lines);
      return fault ? { type: voucher.type, ...fault } : [];
    }),
  ];
  // Both loyalty lists stay empty here, as the programme's vouchers haven't been checked yet.
  if (faults.length > 1) {
    const lists = { errorVoucherZuLoyalty: [], errorVoucherLoyalty: [] };
    // Object.entries gives the types as text, hence the Number before comparing.
    const ofShop = Object.entries(names).map(([type, name]) => [
      name,
      faults.filter(fault => fault.type === Number(type)).map(({ message }) => message),
    ]);
    return { message: "unexpected_error_voucher_list", data: { ...lists, ...Object.fromEntries(ofShop) } };
  }
  if (faults.length === 1) {
    // The type was only needed for sorting and isn't told.
    const [{ type, ...refusal }] = faults;
    return refusal;
  }
  const isValid = ({ total }: ProgrammeVoucher) => priceOf(lines) >= total;
  if (chosen.isProgrammeKnown && chosen.programme.every(isValid)) return undefined;
  // Once one programme voucher fails, the valid ones are listed too, with an empty message.
  const checked = chosen.programme.map(voucher => ({
    isValid: isValid(voucher),
    message: isValid(voucher) ? "" : `${voucher.title[language]}: ${TOO_CHEAP[language]}`,
  }));
  // One entry stands for all tokens that weren't found, since there is no title to tell them by.
  const gone = chosen.isProgrammeKnown ? [] : [{ isValid: false, message: GONE[language] }];
  return { message: [...checked, ...gone] };
}

const GONE = { vi: "Phiếu ưu đãi không còn dùng được.", en: "The voucher can't be used any more." };
const TOO_CHEAP = { vi: "đơn hàng chưa đủ giá trị", en: "the order is too small" };

/**
 * A delivery voucher with the reason "total_price" gives "unexpected_error_voucher_total_price"
 * and a delivery of 1. A purchase voucher has "pmh" in the key and a delivery of 0.
 */
function refuse(type: Voucher["type"], reason: string, more: { data?: object } = {}): Refusal {
  const data = { id: 0, delivery: type === DELIVERY ? 1 : 0, ...more.data };
  return { ...more, message: `unexpected_error_${type === PURCHASE ? "pmh" : "voucher"}_${reason}`, data };
}

/**
 * The first reason that applies is told: used up, then products or counts outside the limits, then
 * too small a price.
 */
function findFaultOf({ type, total, shelf, limits, isUsedUp }: Voucher, lines: Line[]): Refusal | undefined {
  if (isUsedUp) return refuse(type, "customer_max_used");
  if (limits) {
    const outside = lines.filter(({ product }) => !(product.id in limits));
    // Products without a limit don't turn up here as well, because comparing a count with
    // undefined is false.
    const over = lines.filter(({ product, count }) => count > limits[product.id]);
    if (outside.length + over.length > 0) {
      return {
        ...refuse(type, "list_import"),
        barcode_external: outside.map(({ product }) => ({ barcode: product.barcode })),
        barcode_limit: over.map(({ product }) => ({ barcode: product.barcode, limit: limits[product.id] })),
      };
    }
  }
  // A voucher for a shelf counts the lines of that category, one without a shelf counts them all.
  const counted = lines.filter(({ product }) => !shelf || product.category === shelf);
  if (priceOf(counted) >= total) return undefined;
  if (!shelf) return refuse(type, "total_price");
  const data = { totalCheck: priceOf(counted), minOrderValueValid: total };
  return {
    ...refuse(type, "product_outside", { data }),
    barcode_apply: counted.map(({ product }) => product.barcode),
  };
}

/** What they take off the price of the lines. The delivery's only count with its fee. */
export function discountOf(lines: Line[], { shop, programme }: CartVouchers): number {
  // A percentage goes before a fixed discount and is rounded: 10 percent of 155,555 takes off
  // 15,556.
  const ofShop = sum(shop, ({ type, shelf, percent, discount }) => {
    if (type === DELIVERY) return 0;
    const counted = lines.filter(({ product }) => !shelf || product.category === shelf);
    return percent > 0 ? Math.round((priceOf(counted) * percent) / 100) : discount;
  });
  // Together they can't take off more than the lines cost: 60,000 on lines of 50,000 takes off
  // 50,000.
  return Math.min(ofShop + sum(programme, ({ discount }) => discount), priceOf(lines));
}

export function describeVouchers({ shop, programme }: CartVouchers, language: Language) {
  const ofType = (type: Voucher["type"]) =>
    shop.filter(voucher => voucher.type === type).map(voucher => describeVoucher(voucher, language, true));
  // The programme's vouchers are split in two by isOfChain, and those of the chain name a funder.
  const ofProgramme = (isOfChain: boolean) =>
    programme
      .filter(voucher => voucher.isOfChain === isOfChain)
      .map(({ id, title, token, discount, total }) => ({
        id,
        name: title[language],
        title: title[language],
        campaignId: id,
        funders: isOfChain ? ["ZU"] : [],
        discountAmount: discount,
        total,
        tokenInfo: { token },
      }));
  return {
    listVoucher: ofType(BRAND),
    listPmh: ofType(PURCHASE),
    listVoucherDelivery: ofType(DELIVERY),
    listVoucherZuLoyalty: ofProgramme(true),
    listVoucherLoyalty: ofProgramme(false),
  };
}
