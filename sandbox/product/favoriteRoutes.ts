import { Hono } from "hono";
import { success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";

/** The products that a member marked with the heart: none, as long as the sandbox has no products to mark. */
export function favoriteRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/favorite-product/list-favorite-product", membersOnly, async c => {
    await readBody(c, { siteCode: "number", page: "number" });
    return success(c, { favoriteProducts: [], pagination: { total_pages: 1 } });
  });

  return routes;
}
