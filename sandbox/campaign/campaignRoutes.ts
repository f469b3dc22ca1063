import { Hono } from "hono";
import type { Language } from "../core/Devices";
import { day } from "../core/day";
import { success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { describeProduct } from "../product/describeProduct";
import { productsAt } from "../product/products";
import { describeBanner, describeLook, describeSchemes } from "../stall/shopPage";
import { type Campaign, campaigns } from "./campaigns";

const STICKY = 1;
const CAMPAIGN_PAGE = 3;
/** How many of its products a campaign shows at once. */
const SHOWN = 12;

export function campaignRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/campaign/list-campaign", async c => {
    const fields = {
      storeSiteCode: "number",
      position: "number",
      page: "number",
      platform: "number",
    } as const;
    const { storeSiteCode, position } = await readBody(c, fields);
    const found = campaigns.filter(({ isSticky }) => isSticky === (position === STICKY));
    return success(c, "success", {
      list: found.map(campaign => describeCampaign(campaign, storeSiteCode, languageOf(c))),
      pagination: { current_page: 1, page_size: 10, total_item: found.length, total_pages: 1 },
    });
  });

  return routes;
}

function describeCampaign(campaign: Campaign, siteCode: number, language: Language) {
  const { id, name, banner, colours, departments } = campaign;
  const products = productsAt(siteCode).filter(({ category }) =>
    departments.includes(Math.floor(category / 10)),
  );
  return {
    id,
    name: name[language],
    bgImage: `/pictures/banner/${banner}`,
    thumb: `/pictures/banner/${banner}`,
    date_start: `${day(-7)}T00:00:00`,
    date_end: `${day(30)}T23:59:59`,
    list_banner_scheme: [describeBanner(id, name[language], banner)],
    list_product: products.slice(0, SHOWN).map(product => describeProduct(product, language)),
    list_scheme: describeSchemes(products),
    sort: id,
    status: 1,
    store_site_code: siteCode,
    type_more: CAMPAIGN_PAGE,
    type_more_id: id,
    display: 1,
    ...describeLook(colours),
  };
}
