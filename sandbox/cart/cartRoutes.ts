/*
 * Keeps the carts of shoppers in memory and answers when the app views or saves one. Saving
 * replaces the whole cart: the lines and vouchers are read from the request, checked for faults,
 * stored under the shopper's key and described with the prices of the moment. Viewing describes
 * the stored cart anew, so prices may differ from those at saving. A refused cart is not stored,
 * and the one before it stays.
 */
import { Hono } from "hono";
import { failure } from "../core/envelopes";
import { noEndedSession } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import { readQuery } from "../core/readQuery";
import { BadRequest } from "../core/refuse";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { productsAt } from "../product/products";
import { stores } from "../store/stores";
import { type Cart, readLine } from "./Cart";
import { findVouchers, noVouchers } from "./cartVouchers";
import { describeCart } from "./describeCart";
import { findFault } from "./findFault";

type Session = SignedRequest["Variables"]["session"];

/** The cart of each shopper in each store. That of a guest belongs to the device. It comes without an envelope. */
export function cartRoutes({ wallets, orders }: SandboxState) {
  const routes = new Hono<SignedRequest>();
  // Lives as long as these routes do, and both of them share it.
  const carts = new Map<string, Cart>();
  // Undefined for a guest, so that ?? falls through to the key of the device.
  const ofMember = ({ member }: Session, storeId: number) => member && `member ${member.id} in ${storeId}`;
  const ofGuest = ({ device }: Session, storeId: number) => `device ${device.clientId} in ${storeId}`;

  // Has to stand before the routes, as Hono runs handlers in the order in which they were added.
  routes.use("/api/loyalty/cart/*", noEndedSession);

  routes.get("/api/loyalty/cart/view", c => {
    const { session } = c.var;
    const { storeId } = readQuery(c, "storeId");
    const cart = carts.get(ofMember(session, storeId) ?? ofGuest(session, storeId));
    const { member } = session;
    // Nothing is told of the lines then. They stay until the app empties the cart.
    if (member && cart?.vouchers.programme.some(voucher => orders.isUsedUp(voucher, member))) {
      c.status(500);
      return failure(c, "unexpected_error_voucher_customer_max_used", { data: { id: 0, delivery: 0 } });
    }
    const isCardMember = Boolean(member?.cardNumber);
    // A shopper without a saved cart gets an empty one of the same shape.
    const described = describeCart(cart ?? { lines: [], vouchers: noVouchers }, isCardMember, languageOf(c));
    return c.json(described);
  });

  routes.post("/api/loyalty/cart/save", async c => {
    const { session } = c.var;
    const { storeId } = readQuery(c, "storeId");
    // What remains in named are the lists of vouchers, which findVouchers reads, and the platform.
    const { listProduct, idLevel, ...named } = await readBody(c, {
      listProduct: "list",
      platform: "number",
      idLevel: "number?",
      listVoucher: "list",
      listVoucherDelivery: "list",
      listPmh: "list",
      listLoyaltyZuVoucher: "list?",
      listLoyaltyVoucher: "list?",
    });
    // Without the header a cart can still be emptied, but not filled.
    const isNamed = c.req.header("clientid") !== undefined;
    if (!isNamed && listProduct.length > 0) throw new BadRequest("headers_invalid");
    // A guest has been issued nothing, so a programme voucher named by one counts as unknown.
    const { issued } = session.member ? wallets.of(session.member) : { issued: [] };
    const cart = { lines: listProduct.map(readLine), vouchers: findVouchers(named, issued) };
    const language = languageOf(c);
    // An unknown store sells nothing, so findFault refuses any line for it.
    const { siteCode } = stores.find(({ id }) => id === storeId) ?? {};
    const sold = siteCode ? productsAt(siteCode) : [];
    // Comes before anything in the map is changed, so a fault leaves the carts of both member and
    // guest as they were.
    const fault = findFault(cart, { sold, levelId: idLevel, language });
    if (fault) {
      const { message, ...details } = fault;
      c.status(500);
      return failure(c, message, details);
    }
    const key = ofMember(session, storeId);
    // What a guest has chosen here is the member's now.
    if (key) carts.delete(ofGuest(session, storeId));
    // The key is worked out as in the view route, else a saved cart wouldn't be found again.
    carts.set(key ?? ofGuest(session, storeId), cart);
    return c.json(describeCart(cart, Boolean(session.member?.cardNumber), language));
  });

  return routes;
}
