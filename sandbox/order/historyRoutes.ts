/*
 * Answers a signed-in member's questions about their own online orders, as lists or one in full.
 * Each route starts from orders.of() for the member of the request, and summaryOf() gives the
 * fields that all the answers share. The orders are only read here.
 */
import { Hono } from "hono";
import type { Language } from "../core/Devices";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import { readQuery } from "../core/readQuery";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { languageOf, say } from "../core/say";
import { describeProduct } from "../product/describeProduct";
import { products } from "../product/products";
import { discountOf, type Order, type OrderLine, totalOf } from "./Order";
import { FINISHED, STEPS } from "./Orders";

const PAGE_SIZE = 10;
const PAID = { vi: "Đã thanh toán", en: "Paid" };
const UNPAID = { vi: "Chưa thanh toán", en: "Unpaid" };

/** The list of a member's online orders, and each one in full. */
export function historyRoutes({ orders }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/order2/get-history", membersOnly, async c => {
    await readBody(c, { phone: "text?" });
    // Orders of every step come here, unpaged, each with the tab "4", the number of the finished
    // step as text.
    return success(
      c,
      orders.of(c.var.member).map(order => ({ ...summaryOf(order), tab: `${FINISHED}` })),
    );
  });

  routes.get("/api/order2/get-history", membersOnly, c => {
    const { page, type_order } = readQuery(c, "page", "type_order");
    const status = c.req.query("status");
    // With "all" the type is ignored. Otherwise both must fit: "preparing" with type_order 1 finds
    // only fast orders at step 2. A missing or unknown status finds nothing, which gives an empty
    // list and 0 pages.
    const found = orders
      .of(c.var.member)
      .filter(
        order => status === "all" || (STEPS[order.status] === status && isFast(order) === (type_order === 1)),
      );
    // Pages count from 1: of 23 orders, page 3 is slice(20, 30) with the last 3. A page past the
    // end is empty.
    const shown = found.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
    const pagination = { current_page: page, total_pages: Math.ceil(found.length / PAGE_SIZE) };
    return success(
      c,
      shown.map(order => ({ ...summaryOf(order), tab: status })),
      { pagination },
    );
  });

  routes.post("/api/loyalty/history-detail/index", membersOnly, async c => {
    const { order: id } = await readBody(c, { order: "number" });
    // Searching only the member's own orders makes another member's id end as order_not_found,
    // just like an unknown one.
    const order = orders.of(c.var.member).find(order => order.id === id);
    if (!order) return failure(c, "order_not_found");
    // payment_status stays "" for an order without a token, as the courier is paid then.
    return success(c, {
      ...summaryOf(order),
      store: order.store,
      customer_name: order.customer,
      phone: order.phone,
      delivery_time: order.timeLabel,
      time_label: order.timeLabel,
      delivery_distance: order.distance,
      order_type: order.payment.type,
      status: order.status,
      type: isFast(order) ? 1 : 0,
      delivery_time1h: order.window,
      delivery_fee_old: order.fee,
      delivery_fee_voucher: order.feeDiscount,
      fee1h: order.fee1h,
      promotion_code: order.voucher?.code ?? "",
      promotion_value: order.voucher?.discount.toLocaleString("en-US") ?? "",
      total_price_loyalty_voucher: discountOf(order.programmeVouchers),
      total_price_loyalty_point: order.points,
      shipping_name: order.shipping,
      reason_cancel: order.reason ? say(c, order.reason) : "",
      address: order.address,
      bank_code: order.payment.bankCode,
      payment_status: order.payment.token && say(c, order.payment.isPaid ? PAID : UNPAID),
      items: order.lines.map(line => ({ ...line, ...describeProductOf(line, languageOf(c)) })),
    });
  });

  return routes;
}

const isFast = ({ window }: Order) => window !== "";

/** What the shop says of a line's product today, in the shopper's language. */
function describeProductOf({ barcode }: OrderLine, language: Language) {
  const product = products.find(product => product.barcode === barcode);
  // The result is spread over the order line, so without a product_name here the name kept with
  // the order stays.
  if (!product) return { thumbnail: "" };
  const { name, thumbnail } = describeProduct(product, language);
  return { product_name: name, thumbnail: `/${thumbnail[0]}` };
}

const writeDay = (date: string) => date.split("-").toReversed().join("/");

/**
 * One rice at 179,000 and four milk at 33,000 with a fee of 15,000 make 5 items and a
 * total_price_normal of 326,000. The promotion total leaves fees and vouchers out, and fee1h isn't
 * part of delivery_fee.
 */
function summaryOf(order: Order) {
  const { id, bookingDate, deliveryDate, fee, feeDiscount, lines } = order;
  return {
    id: `${id}`,
    booking_date: writeDay(bookingDate),
    delivery_date: writeDay(deliveryDate),
    total_items: lines.reduce((total, { quantity }) => total + quantity, 0),
    total_price_normal: totalOf(order),
    total_price_promotion: lines.reduce((sum, line) => sum + line.promotion_price * line.quantity, 0),
    delivery_fee: fee - feeDiscount,
  };
}
