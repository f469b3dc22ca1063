/*
 * Turns a checkout request into a placed order, and cancels orders that are still unpaid. The
 * checkout finds the store, the way of delivery and the payment, then works out prices, hours and
 * fees anew and refuses whatever differs from what the shopper was shown. Points and vouchers
 * leave the member only once the order is placed, and cancelling gives them back. A malformed
 * request throws BadRequest, while a Refused is caught and answered with its reason. An order that
 * is brought needs a quote from an earlier distance request on the same device.
 */
import { Hono } from "hono";
import type { Line } from "../cart/Cart";
import { type CartVouchers, findVouchers } from "../cart/cartVouchers";
import { describeCart, paidGiftsOf } from "../cart/describeCart";
import { findFault } from "../cart/findFault";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import { BadRequest } from "../core/refuse";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { signText } from "../core/signText";
import type { Member } from "../member/Member";
import type { NewOrder, OrderLine } from "../order/Order";
import { totalOf } from "../order/Order";
import { findProduct } from "../product/describeProduct";
import { productsAt } from "../product/products";
import { type Store, stores } from "../store/stores";
import { banks } from "./banks";
import { deliveriesOf, deliveryDays, FAST, fast, fastFeeFor, PARTNER, PICK_UP } from "./delivery";
import { describePayment, payments } from "./payments";
import type { Quote } from "./Quote";
import { type OrderedLine, readOrderLines } from "./readOrderLines";

/**
 * The type of the shop's voucher that lowers the delivery fee; vouchers of other types lower the
 * price of the goods.
 */
const DELIVERY = 3;
/** Less can't be paid, unless points pay the rest. */
const LEAST = 1000;

/** A refusal that the shopper is to read. */
class Refused extends Error {
  /**
   * The reason goes into the answer as it is, so it may be a message's key, an object or a list of
   * faults.
   */
  constructor(readonly reason: unknown) {
    super("refused");
  }
}

/** Takes orders, and calls off those that aren't paid. */
export function orderingRoutes(state: SandboxState) {
  const { keys, confirmations, wallets, orders, quotes } = state;
  const routes = new Hono<SignedRequest>();
  /** Each confirmation is good for one order. */
  const used = new Set<string>();

  /** The points that the member spends, once it is sure that they want to. */
  const readPoints = (
    member: Member,
    { siteCode }: Store,
    { loyaltyPoint: points = 0, signature, ref }: { loyaltyPoint?: number; signature?: string; ref?: string },
  ) => {
    // An order without points needs neither a signature nor a confirmation.
    if (points === 0) return 0;
    // The signature is made over this exact text, so the order of the keys counts, and so does
    // storeId being text while points is a number: {"ref":"a1","points":500,"storeId":"12"}.
    const signed = JSON.stringify({ ref: ref ?? null, points, storeId: `${siteCode}` });
    const isConfirmed = ref && !used.has(ref) && confirmations.accepts(ref, member, "SPEND_POINT");
    if (signature !== signText(signed, keys) || !isConfirmed) throw new BadRequest("signature_invalid");
    // Comes before the ref is marked as used, so asking for too many points doesn't spend the
    // confirmation.
    if (points > member.points) throw new Refused("balance_isnot_enough");
    used.add(ref);
    return points;
  };

  routes.post("/api/loyalty/checkout/index", membersOnly, async c => {
    const body = await readBody(c, {
      store_site_code: "number",
      customer_name: "text",
      phone: "text",
      address: "text?",
      lat: "text?",
      lng: "text?",
      notes: "text?",
      delivery_time: "number",
      delivery_date: "text",
      remove_item: "number",
      call_inform: "number",
      platform: "number",
      items: "object",
      itemsFs_quanlity: "object",
      itemsFs_schemeId: "object",
      items_price: "object",
      itemsFs_price: "object",
      itemsPwp: "object",
      itemsPwp_price: "object",
      itemsMp_price: "object",
      itemsMp_quanlity: "object",
      idLevel: "number?",
      payment_type: "number",
      bank_code: "text?",
      shipping_id: "number",
      distance: "number",
      distance_fee: "number",
      fee_1h: "number?",
      delivery_time1h: "text?",
      type: "number",
      items_gift: "object",
      items_price_gift: "object",
      itemsFs_gift: "object",
      itemsFs_price_gift: "object",
      listVoucherDelivery: "list?",
      listVoucher: "list?",
      listPmh: "list?",
      listLoyaltyZuVoucher: "list?",
      listLoyaltyVoucher: "list?",
      loyaltyPoint: "number?",
      signature: "text?",
      ref: "text?",
    });
    const { member } = c.var;
    const language = languageOf(c);
    const store = stores.find(({ siteCode }) => siteCode === body.store_site_code);
    // Looks only among the ways that this store offers, so the partner's id is refused at a store
    // that doesn't have it.
    const delivery = store && deliveriesOf(store).find(({ id }) => id === body.shipping_id);
    // The request's type has to agree with the way of delivery: 1 for the one within the hour, 0
    // for the rest.
    if (!store || !delivery || body.type !== (delivery.type === FAST ? 1 : 0))
      throw new BadRequest("shipping_id_invalid");
    const payment = payments.find(({ id }) => id === body.payment_type);
    if (!payment) throw new BadRequest("payment_type_invalid");
    // Only vnpay needs one of the known banks. For other payments the code isn't checked, and the
    // order keeps it blank.
    if (payment.name === "vnpay" && banks.every(({ bankcode }) => bankcode !== body.bank_code))
      throw new BadRequest("bank_code_invalid");

    try {
      const lines = readOrderLines(body);
      // The empty lists stand in for those that the request leaves out. They have to come first in
      // the spread, so that lists which were sent replace them.
      const vouchers = findVouchers(
        { listVoucher: [], listPmh: [], listVoucherDelivery: [], ...withoutGaps(body) },
        wallets.of(member).issued,
      );
      checkLines(lines, vouchers, { store, levelId: body.idLevel, language });
      const cart = describeCart({ lines, vouchers }, Boolean(member.cardNumber), language);
      const price = cart.totalPrice;
      const slot = checkTime(delivery.type, body);
      const isFetched = delivery.type === PICK_UP;
      // Only an order that is fetched may lack an address; it is then given the store's own.
      if (!isFetched && !body.address) throw new Refused("warning_exceed_distance");
      const fees = checkFees(delivery, body, { price, quote: quotes.get(c.var.session.device), vouchers });
      // Reading the points marks the confirmation as used, so it follows the checks of prices,
      // hours and fees: an order that they refuse leaves the confirmation good for another try.
      const points = readPoints(member, store, body);
      const order: NewOrder = {
        language,
        customer: body.customer_name,
        phone: body.phone,
        bookingDate: deliveryDays()[0].day,
        deliveryDate: body.delivery_date.split("-").toReversed().join("-"),
        timeLabel: slot,
        window: body.delivery_time1h ?? "",
        store: store.id,
        shipping: delivery.name,
        address: body.address ?? store.address,
        distance: body.distance,
        lines: cart.listProduct.flatMap(describeLines),
        ...fees,
        voucher: describeShopVoucher(vouchers, cart.totalPriceVoucher),
        programmeVouchers: vouchers.programme,
        points,
        payment: {
          type: payment.id,
          bankCode: payment.name === "vnpay" ? (body.bank_code ?? "") : "",
          token: payment.name === "cod" ? "" : crypto.randomUUID(),
          isPaid: false,
        },
      };
      const total = totalOf(order);
      if (total < 0) throw new Refused("point_less_than_total");
      // Without points a total of 500 is refused and one of 1000 passes; with points even a total
      // of 0 passes.
      if (total < LEAST && points === 0)
        throw new Refused([{ isValid: false, message: "unexpected_error_wrong_min_total_price_required" }]);

      // Every refusal of this handler lies above, so the member's points and wallet stay untouched
      // unless the order has been placed.
      const placed = orders.place(member, order);
      member.points -= points;
      member.lastOrderStoreId = store.id;
      const wallet = wallets.of(member);
      // The comparison is by identity: a voucher leaves the wallet only if the order holds the
      // very same object, not one that merely looks like it.
      wallet.issued = wallet.issued.filter(voucher => !vouchers.programme.includes(voucher));
      const transaction = { id: `${placed.id}`, total_price: total };
      return success(c, { transaction, ...describePayment(placed, new URL(c.req.url).origin) });
    } catch (error) {
      // Errors of other kinds, BadRequest among them, are passed on and don't become an answer
      // here.
      if (!(error instanceof Refused)) throw error;
      c.status(500);
      return failure(c, error.reason);
    }
  });

  routes.post("/api/order2/cancel", async c => {
    const { order: id } = await readBody(c, { order: "number" });
    const { member } = c.var.session;
    // Searches the member's own orders only, so somebody else's order gets the same refusal as an
    // unknown id or a session without a member.
    const order = member && orders.of(member).find(order => order.id === id);
    // What is paid, or on its way, can only be called off by phone.
    if (!order || order.payment.isPaid || order.status > 0) return failure(c, "order_cannot_cancel");
    orders.cancel(order, {
      vi: "Khách hàng hủy thanh toán",
      en: "The customer cancelled the payment",
    });
    // Gives back what the checkout took: the points, and the programme's vouchers, which now stand
    // at the end of the wallet.
    member.points += order.points;
    wallets.of(member).issued.push(...order.programmeVouchers);
    return success(c, "cancel_successfully");
  });

  // Checks that both numbers are there and answers; no order changes here, whatever the error code
  // says.
  routes.post("/api/paymentZalo/noti", async c => {
    await readBody(c, { order_id: "number", error_code: "number" });
    return success(c, "");
  });

  return routes;
}

/** What an order lists of a line of the cart: the product, and the gifts that cost something. */
function describeLines(line: ReturnType<typeof describeCart>["listProduct"][number]): OrderLine[] {
  const { barcode, name, count, sub_total, price, promotion_price } = line;
  // The average over the line: a sub_total of 90,000 for 3 pieces gives 30,000. Where the average
  // rounds to 0, the line's own price is listed.
  const normal_price = Math.round(sub_total / count) || price;
  return [
    { barcode, product_name: name, quantity: count, normal_price, promotion_price },
    ...paidGiftsOf(line).map(gift => ({
      barcode: findProduct(gift.id)?.barcode ?? "",
      product_name: gift.itemName,
      quantity: gift.count,
      normal_price: gift.price,
      promotion_price: gift.normal_price,
    })),
  ];
}

/**
 * A key that is there but undefined would overwrite a default in a spread, so such keys are
 * dropped. Null and empty values stay.
 */
const withoutGaps = (body: object) =>
  Object.fromEntries(Object.entries(body).filter(([, value]) => value !== undefined));

interface Place {
  store: Store;
  levelId?: number;
  language: "vi" | "en";
}

/** Refuses what isn't sold any more as the shopper has seen it. */
function checkLines(lines: OrderedLine[], vouchers: CartVouchers, { store, levelId, language }: Place): void {
  if (lines.length === 0) throw new BadRequest("items_invalid");
  const fault = findFault({ lines, vouchers }, { sold: productsAt(store.siteCode), levelId, language });
  if (fault) throw new Refused(fault.message);
  // Prices the line in a cart of its own, without the shop's and the programme's vouchers, so that
  // the comparison depends neither on the other lines nor on those discounts.
  const priceNow = (line: Line) =>
    describeCart({ lines: [line], vouchers: { ...vouchers, shop: [], programme: [] } }, false, language)
      .listProduct[0].price;
  const changed = lines.filter(line => priceNow(line) !== line.price);
  // Goes before the general refusal, so an order with changed lines of several types is told that
  // something has expired.
  if (changed.some(({ type }) => type === 1)) throw new Refused({ is_expired: true });
  if (changed.length > 0)
    throw new Refused([{ isValid: false, message: "unexpected_error_wrong_price_calculation" }]);
}

/** The hours at which the order comes. A fast one names the first ones of the day, and doesn't keep to them. */
function checkTime(type: number, body: { delivery_date: string; delivery_time: number }): string {
  // Turns the parts of the date round, a-b-c into c-b-a, to compare it with the days that
  // deliveryDays lists.
  const date = body.delivery_date.split("-").toReversed().join("-");
  // Hours of today that have begun are no longer listed, so choosing one finds nothing. The ids
  // stay with their hours: at 11 o'clock the first that is left is 3, for 12:00-14:00.
  const slot = deliveryDays()
    .find(({ day }) => day === date)
    ?.time_range.find(({ id }) => id === body.delivery_time);
  if (!slot && type !== FAST) throw new Refused("e_register_delivery_time_note");
  return slot?.time_label ?? "";
}

/**
 * What the request claims about the way and its cost; an Offer holds what these claims are checked
 * against.
 */
interface Fees {
  distance: number;
  distance_fee: number;
  fee_1h?: number;
  address?: string;
}

interface Offer {
  price: number;
  quote?: Quote;
  vouchers: CartVouchers;
}

/** What the way costs, which must be what the shopper was told. */
function checkFees(
  delivery: { type: number; fee?: number },
  { distance, distance_fee, fee_1h, address }: Fees,
  { price, quote, vouchers }: Offer,
): Pick<NewOrder, "fee" | "fee1h" | "feeDiscount"> {
  // Fetching needs no quote, but the request must then claim a fee of 0.
  if (delivery.type === PICK_UP) {
    if (distance_fee !== 0) throw new Refused("fee_delivery_wrong");
    return { fee: 0, fee1h: 0, feeDiscount: 0 };
  }
  const isFast = delivery.type === FAST;
  // Without a quote the distance is undefined and can't equal the number sent, so this also
  // refuses an order whose way was never asked about.
  if (quote?.address !== address || quote?.distance !== distance) throw new Refused("fee_delivery_wrong");
  // The limit itself is out: 6999 metres pass, 7000 don't.
  if (isFast && distance >= fast.max_distance * 1000)
    throw new Refused("max_distance_hour_delivery_not_valid");
  if (isFast && price < fast.total_money_apply) throw new Refused("total_amount_order_not_valid");
  if (isFast && fee_1h !== fast.fee_1h) throw new Refused("fee1h_wrong");
  // For 3500 metres the fast way costs 3.5 × 5000 = 17,500. The partner takes a flat 22,000, and
  // the store's own people what the quote says.
  const fee = isFast ? fastFeeFor(distance) : delivery.type === PARTNER ? delivery.fee : quote?.fee;
  if (fee === undefined || fee !== distance_fee) throw new Refused("fee_delivery_wrong");
  // The discount can't exceed the fee: a voucher of 20,000 on a fee of 15,000 takes off 15,000.
  // The extra charge for the fast way isn't lowered.
  const voucher = vouchers.shop.find(({ type }) => type === DELIVERY);
  return { fee, fee1h: isFast ? fast.fee_1h : 0, feeDiscount: Math.min(fee, voucher?.discount ?? 0) };
}

/** The shop's voucher takes off what the programme's leave of the discount. */
function describeShopVoucher({ shop, programme }: CartVouchers, discount: number): NewOrder["voucher"] {
  const voucher = shop.find(({ type }) => type !== DELIVERY);
  const ofProgramme = programme.reduce((sum, { discount }) => sum + discount, 0);
  // If the vouchers take off 50,000 together and the programme's account for 20,000, the shop's is
  // noted with 30,000. Without a shop voucher for the goods there is nothing to note.
  return voucher && { code: voucher.code, discount: discount - ofProgramme };
}
