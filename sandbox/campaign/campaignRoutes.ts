/*
 * Answers the app's requests for the campaigns of a store and for the products of one campaign.
 * Both routes find the products in the same way, by the departments that take part and by what the
 * store's site sells. The list carries a short selection of them with the look of the campaign and
 * where it leads, while the product route passes on the whole selection. Nothing is stored here,
 * so a request depends on no earlier one.
 */
import { Hono } from "hono";
import type { Language } from "../core/Devices";
import { day } from "../core/day";
import { success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { readQuery } from "../core/readQuery";
import { BadRequest } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { describeProduct } from "../product/describeProduct";
import { productsAt } from "../product/products";
import { answerWithScheme, describeBanner, describeLook, describeSchemes } from "../stall/shopPage";
import { stores } from "../store/stores";
import { type Campaign, campaigns } from "./campaigns";

/** The two lists of the home page. */
const LISTED = 0;
const STICKY = 1;
/** How many of its products a campaign shows at once. */
const SHOWN = 10;

export function campaignRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/campaign/list-campaign", async c => {
    const fields = {
      storeSiteCode: "number",
      position: "number",
      page: "number",
      platform: "number",
    } as const;
    // The position chooses between the two lists, and the site code decides which products are
    // shown.
    const { storeSiteCode, position, page, platform } = await readBody(c, fields);
    if (!stores.some(({ siteCode }) => siteCode === storeSiteCode))
      throw new BadRequest("storeSiteCode_invalid");
    if (position !== LISTED && position !== STICKY) throw new BadRequest("position_invalid");
    // The whole list fits on one page, so there is no second one to ask for.
    if (page !== 1 || platform !== 1) throw new BadRequest("page_invalid");
    // Position 1 keeps the sticky campaigns and position 0 the others. Hidden ones stay in the
    // list and are marked by their display of 0.
    const found = campaigns.filter(({ isSticky }) => isSticky === (position === STICKY));
    return success(c, "success", {
      list: found.map(campaign => describeCampaign(campaign, storeSiteCode, languageOf(c))),
      pagination: { current_page: 1, page_size: 10, total_item: found.length, total_pages: 1 },
    });
  });

  routes.get("/api/campaign/campaignProduct", c => {
    const { storeSiteCode, campaignId } = readQuery(c, "storeSiteCode", "campaignId");
    // A hidden campaign is found here too, since a link may lead to it.
    const campaign = campaigns.find(({ id }) => id === campaignId);
    if (!campaign) throw new BadRequest("campaignId_invalid");
    return answerWithScheme(c, productsOf(campaign, storeSiteCode));
  });

  return routes;
}

/**
 * The shown products are cut to the first ten, but the schemes are described from all that the
 * campaign has in this store.
 */
function describeCampaign(campaign: Campaign, siteCode: number, language: Language) {
  const { id, name, banner, colours, isHidden } = campaign;
  const products = productsOf(campaign, siteCode);
  return {
    id,
    name: name[language],
    bgImage: `/pictures/campaign/${banner}`,
    thumb: `/pictures/campaign/${banner}`,
    date_start: `${day(-7)}T00:00:00`,
    date_end: `${day(30)}T23:59:59`,
    list_banner_scheme: [describeBanner(id, name[language], banner)],
    list_product: products.slice(0, SHOWN).map(product => describeProduct(product, language)),
    list_scheme: describeSchemes(products),
    sort: id,
    status: 1,
    store_site_code: siteCode,
    ...describeTarget(campaign),
    display: isHidden ? 0 : 1,
    ...describeLook(colours),
    header_color: colours.deep,
  };
}

/**
 * The department is the category without its last digit: category 23 belongs to department 2. A
 * campaign for departments 2 and 4 takes categories 20 to 29 and 40 to 49.
 */
const productsOf = ({ departments }: Campaign, siteCode: number) =>
  productsAt(siteCode).filter(({ category }) => departments.includes(Math.floor(category / 10)));

/**
 * The text has to be compared first, because what is left of leadsTo after that is an object with
 * a stall. Campaign 33 gives type 2 with id 3, and campaign 21, which leads nowhere else, gives
 * type 3 with its own id.
 */
function describeTarget({ id, leadsTo }: Campaign) {
  if (leadsTo === "categories") return { type_more: 1, type_more_id: 0, extra_type_more_id: 0 };
  if (leadsTo) return { type_more: 2, type_more_id: leadsTo.stall, extra_type_more_id: 0 };
  return { type_more: 3, type_more_id: id, extra_type_more_id: 0 };
}
