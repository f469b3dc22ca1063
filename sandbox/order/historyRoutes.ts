import { Hono } from "hono";
import { day } from "../core/day";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import type { Member } from "../member/Member";
import { pastOrders } from "./pastOrders";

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
      status: FINISHED,
      address: order.address,
      bank_code: "",
      payment_status: "",
      items: order.lines,
    });
  });

  return routes;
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
    total_price_normal: sum("normal_price"),
    total_price_promotion: sum("promotion_price"),
    delivery_fee: fee,
  };
}
