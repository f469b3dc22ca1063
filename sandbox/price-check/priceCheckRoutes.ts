import { Hono } from "hono";
import { success } from "../core/envelopes";
import type { SignedRequest } from "../core/SandboxState";

export function priceCheckRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/product/get-status-checkprice", c => success(c, { on: 1, vip: 1, listCompetitor: [] }));

  return routes;
}
