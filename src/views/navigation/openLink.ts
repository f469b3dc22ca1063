/*
 * Opens the links of campaigns and invitations. A word that is in the table goes to its link
 * function through carryOut, and any other is handed to ProcessNavigation together with its value
 * and extra. The meaning of extra depends on the word: a scheme, a slider or a marker.
 */
import { linkToCampaignDetail } from "../campaign/linkToCampaignDetail";
import { linkToFlashSaleDetail } from "../flash-sale/linkToFlashSaleDetail";
import { linkToGame } from "../game/linkToGame";
import { linkToAllCatalog } from "../leaflet/linkToCatalog";
import { linkToNewsFeed } from "../newsfeed/linkToNewsFeed";
import { linkToEcmCategoryPage } from "../product/linkToEcmCategoryPage";
import { linkToProductDetail } from "../product/linkToProductDetail";
import { linkToStallDetail } from "../stall/linkToStallDetail";
import { linkToVoucherDetail } from "../voucher/linkToVoucherDetail";
import { linkToScreen } from "./linkToScreen";
import { carryOut, ProcessNavigation } from "./ProcessNavigation";

/** Where the links of campaigns and invitations lead, by words of their own. */
const targets: Record<string, (value: string, extra: string | undefined) => unknown> = {
  view: value => linkToScreen(value),
  category: () => linkToEcmCategoryPage(),
  newsfeed: value => linkToNewsFeed(value),
  stall: (value, extra) => linkToStallDetail(value, { schemeActiveId: extra }),
  flashsale: (value, extra) => linkToFlashSaleDetail(value, { flashSaleSliderId: extra }),
  // The marker here is "my_voucher", where an action uses "1". So the value "3" with the extra
  // "my_voucher" opens voucher 3 as the member's own.
  voucher: (value, extra) => linkToVoucherDetail(value, { myVoucher: extra === "my_voucher" }),
  product_detail: (value, extra) =>
    linkToProductDetail(value, { forFlashSale: extra === "flashsale_product" }),
  linktogame: value => linkToGame(value),
  catalog_detail: value => linkToAllCatalog(value),
  campaign: (value, extra) => linkToCampaignDetail(value, { schemeActiveId: extra }),
};

/** Opens what such a link leads to. Any other word is an action. */
export async function openLink(navigateTo: string, value: string, extra: string | undefined): Promise<void> {
  // The word must match a key exactly, as it is neither trimmed nor lowered here. Object.hasOwn
  // keeps inherited names such as "constructor" from passing as targets.
  if (Object.hasOwn(targets, navigateTo)) await carryOut(() => targets[navigateTo](value, extra));
  else await ProcessNavigation.onHandleLink(navigateTo, value, { extraValue: extra });
}
