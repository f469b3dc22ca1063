import type { Context } from "hono";
import { Hono } from "hono";
import { success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { describeVoucher, vouchers } from "./vouchers";

/** The vouchers of the shop, and those that a member has saved: the first one, for everybody. */
export function voucherRoutes() {
  const routes = new Hono<SignedRequest>();
  const savedIds = new Set([1]);

  const answer = async (c: Context<SignedRequest>, onlySaved: boolean) => {
    const { page, limit } = await readBody(c, { sitecode: "number", page: "number", limit: "number" });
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

  return routes;
}
