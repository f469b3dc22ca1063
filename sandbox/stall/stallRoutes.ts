/*
 * Serves the list of stalls, the products of one stall, and the fixed banners. The stall's own
 * `sells` test narrows the store's products before the shared helpers cut them into tabs and
 * pages.
 */
import { Hono } from "hono";
import { day } from "../core/day";
import { success } from "../core/envelopes";
import { readQuery } from "../core/readQuery";
import { BadRequest } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { say } from "../core/say";
import { FLASH_SALE } from "../flash-sale/flashSaleRoutes";
import { productsAt } from "../product/products";
import { answerWithStalls } from "./answerWithStalls";
import { answerWithScheme, describeBanner } from "./shopPage";
import { fixedBanners, stalls } from "./stalls";

export function stallRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.get("/api/gh/listGh", c => answerWithStalls(c, stalls, "ghId"));

  routes.get("/api/gh/listProduct", c => {
    const { storeSiteCode, ghId } = readQuery(c, "storeSiteCode", "ghId");
    const stall = stalls.find(({ id }) => id === ghId);
    // An unknown id is refused, so it can't be mistaken for a stall whose tab is empty.
    if (!stall) throw new BadRequest("ghId_invalid");
    return answerWithScheme(c, productsAt(storeSiteCode).filter(stall.sells));
  });

  // The fields after the spread replace the click target from `describeBanner`. The first banner
  // gets type 1, value "1" and extra value "62"; the one without a stall gets type 4, the
  // `FLASH_SALE` id and "0".
  routes.get("/api/gh/fixedBanner", c =>
    success(c, "success", {
      list: fixedBanners.map(({ picture, name, stall, scheme = 0 }, index) => ({
        ...describeBanner(index + 1, say(c, name), picture),
        date_start: day(-7),
        date_end: day(30),
        type_click: stall ? 1 : 4,
        type_click_value: `${stall ?? FLASH_SALE}`,
        extra_value: `${scheme}`,
        sort: index + 1,
      })),
    }),
  );

  return routes;
}
