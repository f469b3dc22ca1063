/*
 * Answers the app's requests about the flash sale: its hours with their products, the sale itself,
 * and the products of one hour. Nothing is stored. The hours come from the clock through
 * `timeSlots`, and `productsIn` works out the products from the id of the hour, so separate
 * requests about the same hour agree. Both routes that send products go through `describeOffers`,
 * which adds the sale price and the stock.
 */
import type { Context } from "hono";
import { Hono } from "hono";
import { day } from "../core/day";
import { success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { readQuery } from "../core/readQuery";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf, say } from "../core/say";
import { colourSets } from "../pictures/vendorBrands";
import { type Product, productsAt } from "../product/products";
import { isPlain } from "../product/traits";
import { describeLook } from "../stall/shopPage";
import { describeOnSale } from "./describeOnSale";
import { describeSlot, type TimeSlot, timeSlots } from "./timeSlots";

/** There is one flash sale, which never ends: another hour brings other products. */
export const FLASH_SALE = 41;
const FLASH_SALE_PRODUCT = 1;
/**
 * Both the size of an offer and the step between hours, so that the next hour starts where this
 * one stops.
 */
const PRODUCTS_AN_HOUR = 6;
const STOCK = 100;

export function flashSaleRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/flashsale/list-scheme", async c => {
    const { storeSiteCode } = await readBody(c, { storeSiteCode: "number" });
    const entries = timeSlots().map(slot => ({
      ...describeSlot(slot, FLASH_SALE),
      listproduct: describeOffers(c, slot, storeSiteCode),
    }));
    // A shop with nothing on offer gets no hours at all. The running hour comes first in
    // `timeSlots`, so `promotion` holds that one.
    const sold = entries.filter(({ listproduct }) => listproduct.length > 0);
    return success(c, "success", {
      list_slider: { home: sold, promotion: sold.slice(0, 1), order_online: [] },
    });
  });

  routes.post("/api/flashsale/list-flashsale", async c => {
    readQuery(c, "page", "preview_mode");
    const fields = { storeSiteCode: "number", id: "number", platform: "number" } as const;
    const { storeSiteCode, id } = await readBody(c, fields);
    // An unknown id, or a shop without products, is answered with an empty list and not with an
    // error.
    const isThere = id === FLASH_SALE && productsAt(storeSiteCode).length > 0;
    return success(c, "success", { list: isThere ? [describeFlashSale(c)] : [] });
  });

  routes.post("/api/flashsale/listProduct", async c => {
    const fields = { storeSiteCode: "number", schemeId: "number", page: "number" } as const;
    const { storeSiteCode, schemeId, page } = await readBody(c, fields);
    const slot = timeSlots().find(({ id }) => id === schemeId);
    // An offer fits on page 1, so other pages are empty, as is an hour that is neither running nor
    // next.
    return success(c, "success", { list: slot && page === 1 ? describeOffers(c, slot, storeSiteCode) : [] });
  });

  return routes;
}

/** What an hour offers: some of the products that are cheaper now anyway, and of the same kind at any time. */
function productsIn({ id }: TimeSlot, siteCode: number): Product[] {
  const cheaper = productsAt(siteCode).filter(product => product.priceBefore && isPlain(product));
  // With 20 cheaper products, hour 103 starts at 618 % 20 = 18. `Math.max` keeps the remainder
  // from being NaN when there are none.
  const first = (id * PRODUCTS_AN_HOUR) % Math.max(cheaper.length, 1);
  // The list is doubled so that a slice can run past its end: from 18 of 20 it takes 18, 19, 0, 1,
  // 2 and 3.
  return [...cheaper, ...cheaper].slice(first, first + PRODUCTS_AN_HOUR);
}

/** While it runs, its last product is sold out. */
function describeOffers(c: Context<SignedRequest>, slot: TimeSlot, siteCode: number) {
  return productsIn(slot, siteCode).map((product, index) => {
    // The sixth product has sold its whole stock of 100. The others sell at most 89, so at least
    // 11 are left: product 15 has sold 105 % 90 = 15 and keeps 85.
    const sold = index === PRODUCTS_AN_HOUR - 1 ? STOCK : (product.id * 7) % 90;
    return {
      ...describeOnSale(product, languageOf(c)),
      type: FLASH_SALE_PRODUCT,
      schemeId: slot.id,
      stock_old: STOCK,
      stock: slot.isRunning ? STOCK - sold : STOCK,
    };
  });
}

/**
 * The look is that of a stall page in the first colour set, with its keys respelled. `listScheme`
 * names the hours without their products, which the other two routes send.
 */
function describeFlashSale(c: Context<SignedRequest>) {
  return {
    id: FLASH_SALE,
    name: say(c, { vi: "Giờ vàng giá sốc", en: "Golden hour" }),
    deeplink: "",
    status: 1,
    ...inCamelCase(describeLook(colourSets[0])),
    creator: 1,
    updator: 1,
    updatedAt: `${day(-7)} 08:00:00`,
    createdAt: `${day(-7)} 08:00:00`,
    listScheme: timeSlots().map(slot => describeSlot(slot, FLASH_SALE)),
    listBanner: [{ id: 1, src: "/pictures/landing/flash-sale", sort: 1, typeClick: 3, typeClickValue: "0" }],
  };
}

/** This service spells its keys in another way than the pages of stalls and campaigns. */
function inCamelCase(json: object) {
  // Turns "theme_color" into "themeColor". This is done to the outer keys; objects inside the
  // values keep theirs.
  const spell = (key: string) => key.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());
  return Object.fromEntries(Object.entries(json).map(([key, value]) => [spell(key), value]));
}
