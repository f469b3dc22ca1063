/*
 * Lists two kinds of notification, news and order updates, and keeps track of which ones a reader
 * has opened. Both lists are built anew for each request from the fixed news, the pushes and the
 * member's orders; only the ids that were seen are remembered. The counters, the pages and the
 * marking of everything as read go through the same two list functions, so they agree on ids and
 * on what is unread.
 */
import { Hono } from "hono";
import type { Device, Session } from "../core/Devices";
import { day, moment } from "../core/day";
import { failure, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { BadRequest } from "../core/refuse";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import type { Member } from "../member/Member";
import type { Order } from "../order/Order";
import { nameOfStep } from "../order/Orders";
import { news } from "./news";

const PAGE_SIZE = 5;
/** How many of the news are new to everybody. */
const NEW = 2;
/**
 * Splits the pushes: those of this type mark orders as moved, the others become news.
 */
const ORDER = "linktopurchasehistory";

export function notificationRoutes({ pushes, orders }: SandboxState) {
  const routes = new Hono<SignedRequest>();
  /** What a member has opened, on whatever phone, and what a guest has on theirs; by the ids. */
  const seen = new WeakMap<Member | Device, Set<number>>();
  const seenBy = ({ member, device }: Session) => {
    // A guest's marks belong to the device, so they don't carry over when a member signs in on it.
    const reader = member ?? device;
    const ids = seen.get(reader) ?? new Set();
    // Stores a new set on first use. Callers get the set itself, so adding to the result is enough
    // to remember an id.
    seen.set(reader, ids);
    return ids;
  };

  /** What was pushed since the start stands before the rest. */
  const listNews = (session: Session) => {
    // The filter runs before the numbering, so ids count news pushes only. They start at 1000 to
    // stay clear of the fixed news, numbered 1 to 7, and stay the same as long as pushes are only
    // appended.
    const pushed = pushes
      .filter(({ type }) => type !== ORDER)
      .map((data, index) => ({
        id: 1000 + index,
        titleVi: "Tin mới từ Zu!",
        titleEn: "News from Zu!",
        descriptionVi: "Chạm để xem.",
        descriptionEn: "Tap to see.",
        addDataType: `${data.type ?? ""}`,
        addDataValue: `${data.value ?? ""}`,
        image: "/pictures/banner/invite",
        sendAfter: moment(),
        isNew: true,
      }));
    // The two times are sorted as text and the earlier one is taken: at 07:15, today's news says
    // 07:15 and not 08:00.
    const sent = news.map(({ title, text, picture, action, value, daysAgo }, index) => ({
      id: index + 1,
      titleVi: title.vi,
      titleEn: title.en,
      descriptionVi: text.vi,
      descriptionEn: text.en,
      addDataType: action,
      addDataValue: value,
      image: `/pictures/${picture}`,
      // Before eight, those of today have just come.
      sendAfter: [`${day(-daysAgo)} 08:00:00`, moment()].toSorted()[0],
      isNew: index < NEW,
    }));
    // Reversed only after the ids were given, so the latest push comes first without being
    // renumbered. `isNew` is dropped from the row; `hit` is 0 only for a row that is new and not
    // yet seen.
    return [...pushed.toReversed(), ...sent].map(({ isNew, ...row }) => ({
      ...row,
      extraValue: "0",
      hit: isNew && !seenBy(session).has(row.id) ? 0 : 1,
    }));
  };

  /** A row for each order. The newest one is news, and so are those that have moved on since. */
  const listOrders = (session: Session) => {
    const { member } = session;
    // A value such as "5123_2" holds the order id before the underscore, the form that
    // describeStep writes too.
    const moved = pushes.filter(({ type }) => type === ORDER).map(({ value }) => `${value}`.split("_")[0]);
    // A guest has no orders to list. Sorting by id, highest first, is what makes index 0 the
    // newest order.
    const found = member ? orders.of(member).toSorted((a, b) => b.id - a.id) : [];
    return found.map((order, index) => {
      // The last move is the present status. As the status is part of the row's id, an order that
      // moves on gets an id nobody has seen and can be unread again.
      const row = describeStep(order, order.moves.length - 1);
      const isNew = index === 0 || moved.includes(`${order.id}`);
      return { ...row, hit: isNew && !seenBy(session).has(row.id) ? 0 : 1 };
    });
  };

  const isUnread = ({ hit }: { hit: number }) => hit === 0;

  // The numbers travel as text.
  routes.post("/api/notifications/get-number-total", async c => {
    await readBody(c, { tags: "object" });
    const { session } = c.var;
    const promotion = listNews(session).filter(isUnread).length;
    const update_order = listOrders(session).filter(isUnread).length;
    const total = promotion + update_order;
    return success(c, { total: `${total}`, promotion: `${promotion}`, update_order: `${update_order}` });
  });

  routes.post("/api/notifications/get-list-promotion", async c => {
    const { type, page } = await readBody(c, { type: "number", page: "number", tags: "object" });
    if (type !== 0) throw new BadRequest("type_invalid");
    return success(c, pageOf(listNews(c.var.session), page));
  });

  routes.post("/api/notifications/get-list-update-order", async c => {
    const { page } = await readBody(c, { page: "number" });
    return success(c, pageOf(listOrders(c.var.session), page));
  });

  routes.post("/api/notifications/get-list-update-detail-order", async c => {
    const { order_id } = await readBody(c, { order_id: "text" });
    const { member } = c.var.session;
    // Searches the member's own orders only, so another member's order id is answered as not
    // found.
    const order = member && orders.of(member).find(({ id }) => `${id}` === order_id);
    if (!order) return failure(c, "order_not_found");
    const steps = order.moves.map((_, move) => describeStep(order, move));
    // Steps are described from first to last, then turned round to show the latest on top.
    return success(c, { data: steps.toReversed().map(step => ({ ...step, createdAt: step.sendAfter })) });
  });

  routes.post("/api/notifications/add-viewed", async c => {
    const { id } = await readBody(c, { id: "text" });
    // Without this check, an empty text would be stored as 0 and a word as NaN. The number
    // matters: a set that held "7" would not match row id 7.
    if (!/^\d+$/.test(id)) throw new BadRequest("id_invalid");
    seenBy(c.var.session).add(Number(id));
    return success(c, "success");
  });

  routes.post("/api/notifications/add-number-total", async c => {
    await readBody(c, {});
    const { session } = c.var;
    // Marks the full lists, not just the page on show.
    for (const { id } of [...listNews(session), ...listOrders(session)]) seenBy(session).add(id);
    return success(c, "success");
  });

  return routes;
}

/**
 * Seven rows make two pages, of five and two. No rows still make one page, and a page past the end
 * is empty.
 */
const pageOf = <T>(rows: T[], page: number) => ({
  data: rows.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE),
  totalPage: Math.max(1, Math.ceil(rows.length / PAGE_SIZE)),
});

/**
 * `move` is an index into order.moves and has to exist: an order without moves would throw here.
 */
function describeStep(order: Order, move: number) {
  const { id, moves } = order;
  const { status, at } = moves[move];
  const [vi, en] = [nameOfStep(order, status, "vi"), nameOfStep(order, status, "en")];
  // Order 5123 at status 2 becomes 51232. Ids stay distinct only while a status is a single digit.
  return {
    id: id * 10 + status,
    orderId: id,
    titleVi: vi,
    titleEn: en,
    descriptionVi: `<p>Đơn hàng ${id}: ${vi.toLowerCase()}.</p>`,
    descriptionEn: `<p>Order ${id}: ${en.toLowerCase()}.</p>`,
    addDataType: "linkToPurchaseHistory",
    addDataValue: `${id}_${status}`,
    extraValue: "0",
    image: "",
    sendAfter: at,
  };
}
