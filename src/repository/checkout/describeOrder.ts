import { currentStore } from "~/core/currentStore";
import { hashBody } from "~/core/signature";
import { type Address, writeAddress } from "~/model/address/Address";
import { nameVoucher, voucherLists, vouchersTypes } from "~/model/cart/cartVouchers";
import { DeliveryType, type ECMDeliveryProvider } from "~/model/checkout/BookingTimes";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import { giftsOf } from "~/model/product/productFacts";
import type { Store } from "~/model/store/Store";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { isOfProgramme } from "~/model/voucher/voucherFacts";
import { writeDegrees } from "./DeliveryRepository";

/** All that an order is made of. */
export interface Order {
  buyer: { firstName: string; lastName: string; phone: string };
  store: Store;
  address?: Address;
  notes: string;
  delivery: ECMDeliveryProvider;
  /** The day, as "2026-12-31", and the id of the hours on it. */
  day: string;
  slotId: number;
  /** In metres. */
  distance: number;
  /** For the way, in dong. */
  fee: number;
  /** For being there within the hour, and when that would be. */
  instant?: { fee1h: number; window: string };
  lines: readonly ECMProduct[];
  vouchers: readonly VoucherLoyalty[];
  pwpLevelId?: number;
  /** How it is paid, by the back end's number. */
  paymentId: number;
  bankCode: string;
  points: number;
  /** The proof that the member wants to spend them. */
  pointRef?: string;
}

/** Shorter notes say nothing. */
const SHORTEST_NOTE = 4;

/** An order as the back end takes it. */
export function describeOrder(order: Order): Record<string, unknown> {
  const { buyer, store, address, notes, day, slotId, delivery, distance, fee, instant, lines } = order;
  const isInstant = delivery.type === DeliveryType.instant;
  const maps = describeLines(lines);
  return {
    store_site_code: store.siteCode,
    customer_name: `${buyer.lastName} ${buyer.firstName}`.trim(),
    phone: buyer.phone,
    address: address ? writeAddress(address) : null,
    lat: address ? writeDegrees(address.lat) : null,
    lng: address ? writeDegrees(address.lng) : null,
    ...(notes.length >= SHORTEST_NOTE && { notes }),
    delivery_time: slotId,
    delivery_date: day.split("-").toReversed().join("-"),
    remove_item: 1,
    call_inform: 2,
    platform: 1,
    ...maps,
    idLevel: Object.keys(maps.itemsPwp).length > 0 ? (order.pwpLevelId ?? null) : null,
    payment_type: order.paymentId,
    bank_code: order.bankCode,
    shipping_id: delivery.id,
    distance,
    distance_fee: fee,
    ...(isInstant && { fee_1h: instant?.fee1h, delivery_time1h: instant?.window }),
    type: isInstant ? 1 : 0,
    ...describeVouchers(order.vouchers),
    ...describePoints(order),
  };
}

/** Where each type of line stands, and its gifts. All others stand with the normal ones. */
const PLACES: Record<number, [counts: MapName, prices: MapName, gifts?: MapName, giftPrices?: MapName]> = {
  [ProductType.normal]: ["items", "items_price", "items_gift", "items_price_gift"],
  [ProductType.flashSale]: ["itemsFs_quanlity", "itemsFs_price", "itemsFs_gift", "itemsFs_price_gift"],
  [ProductType.pwp]: ["itemsPwp", "itemsPwp_price"],
  [ProductType.memberPrice]: ["itemsMp_quanlity", "itemsMp_price", "items_gift", "items_price_gift"],
};

type MapName = keyof ReturnType<typeof noLines>;
const noLines = () => ({
  items: {} as Record<string, number>,
  itemsFs_quanlity: {} as Record<string, number>,
  itemsFs_schemeId: {} as Record<string, number>,
  items_price: {} as Record<string, number>,
  itemsFs_price: {} as Record<string, number>,
  itemsPwp: {} as Record<string, number>,
  itemsPwp_price: {} as Record<string, number>,
  itemsMp_price: {} as Record<string, number>,
  itemsMp_quanlity: {} as Record<string, number>,
  items_gift: {} as Record<string, number>,
  items_price_gift: {} as Record<string, number>,
  itemsFs_gift: {} as Record<string, number>,
  itemsFs_price_gift: {} as Record<string, number>,
});

/** The lines as maps by the products' ids. What stands in two lines of one map is added up. */
function describeLines(lines: readonly ECMProduct[]) {
  const maps = noLines();
  const add = (name: MapName, id: number, count: number) => {
    maps[name][id] = (maps[name][id] ?? 0) + count;
  };
  for (const line of lines) {
    const [counts, prices, gifts, giftPrices] = PLACES[line.type] ?? PLACES[ProductType.normal];
    add(counts, line.id, line.count);
    maps[prices][line.id] = counts === "items" ? priceWithVoucher(line) : line.price;
    if (line.type === ProductType.flashSale) maps.itemsFs_schemeId[line.id] = line.schemeId;
    if (!gifts || !giftPrices) continue;
    for (const gift of giftsOf(line.gift)) {
      add(gifts, gift.id, gift.count);
      maps[giftPrices][gift.id] = gift.price;
    }
  }
  return maps;
}

/** What a voucher takes off a line is shared by its units. */
function priceWithVoucher({ price, priceVoucher = 0, count }: ECMProduct): number {
  return priceVoucher > 0 && count >= 1 ? price - Math.round(priceVoucher / count) : price;
}

/** Only the types of which there are any. */
function describeVouchers(vouchers: readonly VoucherLoyalty[]): Record<string, unknown[]> {
  const lists = vouchersTypes.map((type): [string, unknown[]] => [
    voucherLists[type].sent,
    vouchers.filter(({ vouchersType }) => vouchersType === type).map(nameForOrder),
  ]);
  return Object.fromEntries(lists.filter(([, names]) => names.length > 0));
}

/** The till's code of the shop's vouchers comes before the one that the cart knows them by. */
const nameForOrder = (voucher: VoucherLoyalty) =>
  isOfProgramme(voucher) ? nameVoucher(voucher) : voucher.vllCode || nameVoucher(voucher);

/** The back end takes points only with a signature that ties them to the member's confirmation. */
function describePoints({ points, pointRef }: Order) {
  const storeId = `${currentStore.getCurrentStore().siteCode}`;
  const ref = pointRef ?? null;
  return {
    ...(points > 0 && { loyaltyPoint: points, signature: hashBody({ ref, points, storeId }) }),
    ...(pointRef && { ref: pointRef }),
  };
}
