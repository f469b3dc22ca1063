import { Hono } from "hono";
import { day } from "../core/day";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import { readQuery } from "../core/readQuery";
import type { SignedRequest } from "../core/SandboxState";
import type { Member } from "../member/Member";
import { describeProduct } from "../product/describeProduct";
import { products } from "../product/products";
import { pastOrders } from "./pastOrders";

const STEPS = ["pending", "confirmed", "preparing", "delivering", "finished", "cancelled"];
const PAGE_SIZE = 10;
const FINISHED = 4;
const CASH_ON_DELIVERY = 1;

/** The list of a member's online orders, and each one in full. */
export function historyRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/order2/get-history", membersOnly, async c => {
    await readBody(c, { phone: "text?" });
    const orders = ordersOf(c.var.member).map(order => ({ ...totalsOf(order), tab: `${FINISHED}` }));
    return success(c, orders);
  });

  routes.get("/api/order2/get-history", membersOnly, c => {
    const { page, type_order } = readQuery(c, "page", "type_order");
    const status = c.req.query("status");
    const found = ordersOf(c.var.member).filter(
      order =>
        status === "all" ||
        (STEPS[order.status ?? FINISHED] === status && Boolean(order.isInstant) === (type_order === 1)),
    );
    const shown = found.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
    const pagination = { current_page: page, total_pages: Math.ceil(found.length / PAGE_SIZE) };
    return success(
      c,
      shown.map(order => ({ ...totalsOf(order), tab: status })),
      { pagination },
    );
  });

  routes.post("/api/loyalty/history-detail/index", membersOnly, async c => {
    const { order: id } = await readBody(c, { order: "number" });
    const { member } = c.var;
    const order = ordersOf(member).find(order => order.id === id);
    if (!order) return failure(c, "order_not_found");
    return success(c, {
      ...totalsOf(order),
      store: order.store,
      customer_name: `${member.lastName} ${member.firstName}`,
      phone: member.phone,
      delivery_time: "09:00-11:00",
      delivery_distance: order.distance,
      order_type: CASH_ON_DELIVERY,
      status: order.status ?? FINISHED,
      type: order.isInstant ? 1 : 0,
      delivery_time1h: order.isInstant ? "10:00_11:00" : "",
      delivery_fee_old: order.fee,
      fee1h: order.isInstant ? 10_000 : 0,
      shipping_name: "Nhân viên siêu thị",
      reason_cancel: order.reason ?? "",
      address: order.address,
      bank_code: "",
      payment_status: "",
      items: order.lines.map(line => ({ ...line, thumbnail: pictureOf(line.barcode) })),
    });
  });

  return routes;
}

function pictureOf(barcode: string): string {
  const product = products.find(product => product.barcode === barcode);
  return product ? `/${describeProduct(product, "vi").thumbnail[0]}` : "";
}

const ordersOf = (member: Member) => pastOrders[member.phone] ?? [];

function totalsOf({ id, daysAgo, fee, lines }: (typeof pastOrders)[string][number]) {
  const sum = (price: "normal_price" | "promotion_price") =>
    lines.reduce((total, line) => total + line[price] * line.quantity, 0);
  return {
    id: `${id}`,
    booking_date: day(-daysAgo),
    delivery_date: day(1 - daysAgo),
    total_items: lines.reduce((total, { quantity }) => total + quantity, 0),
    total_price_normal: sum("normal_price") + fee,
    total_price_promotion: sum("promotion_price"),
    delivery_fee: fee,
  };
}
