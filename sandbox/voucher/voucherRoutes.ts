import type { Context } from "hono";
import { Hono } from "hono";
import { failure, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { BadRequest } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { describeVoucher, vouchers } from "./vouchers";

/** What a request for a list tells; the others of the service tell it too. */
const LIST = { sitecode: "number", page: "number", limit: "number", client: "text?" } as const;

/** The vouchers of the shop, and those that a member has saved: the first one, for everybody. */
export function voucherRoutes() {
  const routes = new Hono<SignedRequest>();
  const savedIds = new Set([1]);

  const answer = async (c: Context<SignedRequest>, onlySaved: boolean) => {
    const { page, limit, client } = await readBody(c, LIST);
    checkClient(c, client);
    const isSaved = (id: number) => c.var.session.member !== undefined && savedIds.has(id);
    const found = vouchers.filter(({ id }) => !onlySaved || isSaved(id));
    const list = found
      .slice((page - 1) * limit, page * limit)
      .map(voucher => describeVoucher(voucher, languageOf(c), isSaved(voucher.id)));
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

  routes.post("/api/voucher/list-voucher", c => answer(c, false));
  routes.post("/api/voucher/list-voucher-by-customer", c => answer(c, true));

  routes.post("/api/voucher/mapping-voucher", async c => {
    const fields = { ...LIST, voucherID: "number", siteCode: "number", type: "number" } as const;
    const { voucherID, client } = await readBody(c, fields);
    checkClient(c, client);
    if (!c.var.session.member) return failure(c, "vc_request_login");
    if (!vouchers.some(({ id }) => id === voucherID)) return failure(c, "vc_not_found_error");
    savedIds.add(voucherID);
    return success(c, "success");
  });

  return routes;
}

/** Who names a customer must be signed in as that one: twenty characters stand before the id. */
function checkClient(c: Context<SignedRequest>, client = "") {
  if (client && atob(client).slice(20) !== `${c.var.session.member?.id}`) {
    throw new BadRequest("client_invalid");
  }
}
