/*
 * Serves the store list, the store of the last order, the member's choice of store and a store's
 * services. The stores come from one fixed list; the session adds the device's language and the
 * member. Only the saving route changes anything, and that on the member.
 */
import { Hono } from "hono";
import { success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { refuse } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { describeOrderStore, describeStore } from "./describeStore";
import { describeServices } from "./services";
import { stores } from "./stores";

export function storeRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.get("/api/store/get-list-store", c =>
    success(
      c,
      stores.map(store => describeStore(store, c.var.session.device.language)),
    ),
  );

  routes.get("/api/order2/store-last-order", c => {
    // With nobody signed in, or no order yet, this is undefined and matches no store, so data
    // stays undefined too.
    const storeId = c.var.session.member?.lastOrderStoreId;
    const store = stores.find(({ id }) => id === storeId);
    const data = store && describeOrderStore(store, c.var.session.device.language);
    return success(c, "", { aPIVer: 2, data });
  });

  routes.post("/api/store/save-store-to-customer", async c => {
    const { storeID } = await readBody(c, { storeID: "number" });
    const { member } = c.var.session;
    // The answer is the same success when nobody is signed in or the number isn't positive;
    // nothing is stored then.
    if (member && storeID > 0) member.storeId = storeID;
    return success(c, "save_successfully");
  });

  routes.post("/api/store/get-service-by-store", async c => {
    const { storeID, platform } = await c.req.parseBody();
    // Form fields arrive as text, so ids are compared as text: "3" finds store 3, "03" finds none.
    const store = stores.find(({ id }) => `${id}` === storeID);
    if (!store || platform !== "1") return refuse(c, 400, "storeID_invalid");
    return success(c, describeServices(store, languageOf(c)));
  });

  return routes;
}
