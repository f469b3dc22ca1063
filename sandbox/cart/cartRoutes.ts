import { Hono } from "hono";
import { failure, success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";

const emptyCart = {
  listProduct: [],
  listVoucher: [],
  listVoucherDelivery: [],
  listPmh: [],
  listVoucherZuLoyalty: [],
  listVoucherLoyalty: [],
  listPwp: [],
  idLevel: 0,
  idLevelActive: 0,
  clearPwp: 0,
  totalPricePwp: 0,
  totalPrice: 0,
  totalPriceFirst: 0,
  totalPriceVoucher: 0,
};

/** The member's cart. It stays empty as long as the sandbox has no products to put into it. */
export function cartRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.get("/api/loyalty/cart/view", membersOnly, c => success(c, "success", emptyCart));

  routes.post("/api/loyalty/cart/save", membersOnly, async c => {
    const { listProduct } = await readBody(c, { listProduct: "list", platform: "number" });
    if (listProduct.length === 0) return success(c, "success", emptyCart);
    c.status(400);
    return failure(c, "unexpected_error_product");
  });

  return routes;
}
