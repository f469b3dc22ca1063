import type { Context } from "hono";
import { createMiddleware } from "hono/factory";
import { refuse } from "./refuse";

/** How the app sends a request: its body as what, and with which headers that say who asks. */
type Kind = "plain" | "json" | "cart" | "loyalty";

const WHO_ASKS = [
  "clientid",
  "bucode",
  "osclient",
  "platform",
  "devicename",
  "clientapplication",
  "language",
  "storeid",
];

/** Those that aren't sent as the others below the same path. */
const KINDS: Record<string, Kind[]> = {
  "/api/store/save-store-to-customer": ["json"],
  "/api/index/update-player-id": ["json"],
  "/api/index/feedback": ["json"],
  "/api/index/getSetting": ["json"],
  // The language alone comes as plain text.
  "/api/index/updateSetting": ["json", "plain"],
  "/api/index/appInit": ["loyalty", "plain"],
  "/api/logout/index": ["json"],
  "/api/user/add-consent": ["json"],
  "/api/tracking/add": ["json"],
  "/api/game/gameinvite/index": ["json"],
  "/api/game/gameinvite/get-share": ["json"],
  "/api/game/gamewheel/check2023": ["json"],
  "/api/login/phone-validation": ["json"],
  "/api/login/lumo-email-validation": ["json"],
  "/api/login/lumo-registration": ["json"],
  "/api/login/lumo-information-update": ["json"],
  "/api/voucher/check-new-customer-add-voucher": ["json"],
  "/api/product/get-status-checkprice": ["json"],
  "/api/loyalty/cart/view": ["cart"],
  // A cart is emptied in plain text.
  "/api/loyalty/cart/save": ["cart", "plain"],
  "/api/loyalty/checkout/index": ["cart"],
  "/api/loyalty/history-detail/index": ["plain"],
  "/api/loyalty/list-address/index": ["plain"],
  "/api/loyalty/store-address/index": ["plain"],
  "/api/loyalty/edit-address/index": ["plain"],
  "/api/loyalty/remove-address/index": ["plain"],
};

/** Lets through only what comes with the headers that its part of the back end reads, and with no others. */
export const checkHeaders = createMiddleware(async (c, next) => {
  const kind = kindOf(c);
  return kind && kindsOf(c.req.path).includes(kind) ? next() : refuse(c, 400, "headers_invalid");
});

export function kindsOf(path: string): Kind[] {
  return KINDS[path] ?? [path.startsWith("/api/loyalty/") ? "loyalty" : "plain"];
}

function kindOf(c: Context): Kind | undefined {
  const isJson = c.req.header("content-type") === "application/json";
  const named = WHO_ASKS.filter(name => c.req.header(name) !== undefined);
  const hasId = c.req.header("requestid") !== undefined;
  if (named.length === 0 && !hasId) return isJson ? "json" : "plain";
  if (named.length < WHO_ASKS.length || !isJson) return undefined;
  return hasId ? "loyalty" : "cart";
}
