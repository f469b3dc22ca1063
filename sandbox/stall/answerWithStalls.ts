/*
 * Answers with a page of stalls, each described with its products, banners, tabs and colours for
 * one store. Stalls are matched to the store's products first, then cut to a page, and only those
 * left are described in full. The caller passes the list and the name of the id parameter, so
 * other kinds of stall can share this answer.
 */
import type { Context } from "hono";
import type { Language } from "../core/Devices";
import { day } from "../core/day";
import { success } from "../core/envelopes";
import { readQuery } from "../core/readQuery";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { describeProduct } from "../product/describeProduct";
import { type Product, productsAt } from "../product/products";
import { describeBanner, describeLook, describeSchemes } from "./shopPage";
import { promises, type Stall } from "./stalls";

const PAGE_SIZE = 10;
/** How many of its products a stall shows at once. */
const SHOWN = 12;

/** A page of the stalls that have something to sell in a store, or the one whose id the query names. */
export function answerWithStalls(c: Context<SignedRequest>, stalls: Stall[], idName: string) {
  const { page, storeSiteCode } = readQuery(c, "page", "storeSiteCode", "preview_mode");
  // Without the parameter, `id` stays undefined and the filter below lets every stall through.
  const id = c.req.query(idName) === undefined ? undefined : readQuery(c, idName)[idName];
  // Empty stalls are dropped before the cut, so they leave no gaps in a page. Pages count from 1:
  // page 2 takes positions 10 to 19.
  const list = stalls
    .filter(stall => id === undefined || stall.id === id)
    .map(stall => ({ stall, products: productsAt(storeSiteCode).filter(stall.sells) }))
    .filter(({ products }) => products.length > 0)
    .slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)
    .map(({ stall, products }) => describeStall(stall, products, storeSiteCode, languageOf(c)));
  return success(c, "success", { list });
}

function describeStall(stall: Stall, products: Product[], siteCode: number, language: Language) {
  // A default replaces undefined only, so a stall with `tabs: 0` keeps its 0.
  const { id, name, description, colours, services = [], tabs = 2 } = stall;
  const dates = { date_start: `${day(-7)} 00:00:00`, date_end: `${day(30)} 23:59:59` };
  // Stall 2 gets banner ids 20 and 21. More than ten banners would run into the ids of the next
  // stall.
  const banners = stall.banners.map((picture, index) => ({
    ...describeBanner(10 * id + index, name.vi, picture),
    ...dates,
  }));
  // `tab_type` must come after `describeLook`, which sets its own value of 2. The tabs are made
  // from all products, not just the twelve shown.
  return {
    store_site_code: siteCode,
    id,
    name: name.vi,
    name_en: name.en,
    deeplink: "",
    description: `<p>${description.vi}</p>`,
    description_en: `<p>${description.en}</p>`,
    list_product: products.slice(0, SHOWN).map(product => describeProduct(product, language)),
    // In the list of stalls they lead to its page.
    list_banner_gh: banners.map(banner => ({ ...banner, type_click: 1 })),
    list_banner_scheme: banners,
    list_services: services.map((key, index) => ({
      id: index + 1,
      name: promises[key].name[language],
      icon: `/pictures/circle/${promises[key].icon}`,
      status: true,
    })),
    list_scheme: describeSchemes(products),
    sort: id,
    display: 1,
    status: 1,
    layout: 1,
    ...dates,
    type_more: 2,
    type_more_id: id,
    extra_type_more_id: 0,
    ...describeLook(colours),
    tab_type: tabs,
  };
}
