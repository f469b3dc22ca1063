/*
 * Lists the shop's vouchers and lets members save them, by id, by code or as a new customer. What
 * is saved is a set of ids in the member's wallet, which the handlers add to and the lists read to
 * filter and mark vouchers. Handlers that take a client first have checkClient compare it with the
 * session. Refusals mostly go out through failure with a key for the app, while a client that
 * doesn't match throws.
 */
import type { Context } from "hono";
import { Hono } from "hono";
import { failure, success } from "../core/envelopes";
import { membersOnly, noEndedSession } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import { BadRequest } from "../core/refuse";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { leafletVouchers } from "./shopVouchers";
import { describeVoucher, vouchers } from "./vouchers";

/** What a request for a list tells; the others of the service tell it too. */
const LIST = { sitecode: "number", page: "number", limit: "number", client: "text?", code: "text?" } as const;

/**
 * The ids of CHAO50 and GIAO15 in vouchers.
 */
const FOR_NEW_CUSTOMERS = [2, 3];

/** The vouchers of the shop, and those that a member has saved. */
export function voucherRoutes({ wallets }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  // For a member this is the wallet's own set, so adding to it saves the voucher. A guest gets a
  // new set that is lost afterwards, which is why the handlers look for a member before they add.
  const savedBy = (c: Context<SignedRequest>) => {
    const { member } = c.var.session;
    return member ? wallets.of(member).saved : new Set<number>();
  };

  // The totals count what was found before the page is cut out: 7 vouchers with a limit of 3 make
  // 3 pages, the last with one voucher.
  const answer = async (c: Context<SignedRequest>, onlySaved: boolean) => {
    const { page, limit, client } = await readBody(c, LIST);
    checkClient(c, client);
    const saved = savedBy(c);
    const found = vouchers.filter(({ id }) => !onlySaved || saved.has(id));
    const list = found
      .slice((page - 1) * limit, page * limit)
      .map(voucher => describeVoucher(voucher, languageOf(c), saved.has(voucher.id)));
    return success(c, "success", {
      list,
      pagination: {
        total_pages: Math.ceil(found.length / limit),
        total_item: found.length,
        page_size: limit,
        current_page: page,
      },
    });
  };

  // Must stand before the routes, as Hono runs handlers in the order in which they are registered.
  routes.use("/api/voucher/*", noEndedSession);

  routes.post("/api/voucher/list-voucher", c => answer(c, false));
  routes.post("/api/voucher/list-voucher-by-customer", c => answer(c, true));

  routes.post("/api/voucher/mapping-voucher", async c => {
    const fields = { ...LIST, voucherID: "number", siteCode: "number", type: "number" } as const;
    const { voucherID, client } = await readBody(c, fields);
    checkClient(c, client);
    if (!c.var.session.member) return failure(c, "vc_request_login");
    if (!vouchers.some(({ id }) => id === voucherID)) return failure(c, "vc_not_found_error");
    // Saving one twice changes nothing and still succeeds, whereas add-voucher refuses it.
    savedBy(c).add(voucherID);
    return success(c, "success");
  });

  routes.post("/api/voucher/add-voucher", async c => {
    const fields = { voucher: "number", type: "text", client: "text?", sitecode: "number" } as const;
    const { voucher: id, type, client, sitecode } = await readBody(c, fields);
    checkClient(c, client);
    if (!c.var.session.member) return failure(c, "unexpected_error_customer_id");
    // The type comes as text, and one that doesn't fit the id is refused like an unknown voucher.
    const voucher = vouchers.find(one => one.id === id && `${one.type}` === type);
    const saved = savedBy(c);
    if (!voucher || saved.has(id)) return failure(c, "unexpected_error_voucher_id");
    // A voucher without a store of its own takes the request's, so it passes.
    if ((voucher.siteCode ?? sitecode) !== sitecode) return failure(c, "unexpected_error_store");
    if (voucher.isUsedUp) return failure(c, "unexpected_error_max_voucher");
    saved.add(id);
    return success(c, "success");
  });

  routes.post("/api/voucher/add-code", async c => {
    const { coupons, client } = await readBody(c, { coupons: "list", client: "text?", sitecode: "number" });
    checkClient(c, client);
    if (!c.var.session.member) return failure(c, "unexpected_error_customer_id");
    for (const { id } of coupons as { id: number }[]) savedBy(c).add(id);
    return success(c, "success");
  });

  routes.post("/api/voucher/check-new-customer-add-voucher", membersOnly, async c => {
    await readBody(c, { sitecode: "number" });
    // A member counts as new as long as no store of a last order is known.
    if (c.var.member.lastOrderStoreId !== undefined) return failure(c, "customer_not_new");
    for (const id of FOR_NEW_CUSTOMERS) wallets.of(c.var.member).saved.add(id);
    return success(c, "success");
  });

  routes.post("/api/voucher/searchVoucher", async c => {
    const { code, client } = await readBody(c, LIST);
    checkClient(c, client);
    // Codes from leaflets count too. The match is exact, including capitals.
    return [...vouchers, ...leafletVouchers].some(one => one.code === code)
      ? success(c, "success")
      : failure(c, "voucher_not_found");
  });

  return routes;
}

/** Who names a customer must be signed in as that one: twenty characters stand before the id. */
function checkClient(c: Context<SignedRequest>, client = "") {
  // The client is base64. Where it is missing or empty there is nothing to compare, and the
  // request goes on.
  const id = client && atob(client).slice(20);
  if (id && id !== `${c.var.session.member?.id}`) throw new BadRequest("client_invalid");
}
