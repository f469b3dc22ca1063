/*
 * Serves the catalogues for the region of a store, with the addresses of their pages. The store is
 * looked up first, since its region decides what is found.
 */
import { Hono } from "hono";
import { day } from "../core/day";
import { success } from "../core/envelopes";
import { BadRequest } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { say } from "../core/say";
import { stores } from "../store/stores";
import { catalogs } from "./catalogs";

export function leafletRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/catalog/get-catalog-by-store", async c => {
    // Form fields are text. A missing platform counts as "1" here, while the banners' route
    // refuses it.
    const { storeID, platform = "1" } = await c.req.parseBody();
    const store = stores.find(({ id }) => `${id}` === storeID);
    if (!store || platform !== "1") throw new BadRequest("storeID_invalid");
    const found = catalogs.filter(({ regions }) => regions.includes(store.region));
    // Pages after the cover are numbered from 2: three pages give "12-cover", "12-2" and "12-3".
    // The catalogue began three days ago and runs for eleven more.
    const catalog = found.map(({ id, name, pages }) => ({
      id,
      catalogueName: say(c, name),
      bannerUrl: `/pictures/leaflet/${id}-cover`,
      dateFrom: printed(-3),
      dateTo: printed(11),
      link_to: "linktoecmcategory",
      link_to_value: "0",
      extra_value: "0",
      listURLimage: [
        `/pictures/leaflet/${id}-cover`,
        ...Array.from({ length: pages - 1 }, (_, page) => `/pictures/leaflet/${id}-${page + 2}`),
      ],
    }));
    return success(c, { catalog });
  });

  return routes;
}

/** A date as the catalogue itself gives it: "05/03/2026". */
const printed = (offset: number) => day(offset).split("-").reverse().join("/");
