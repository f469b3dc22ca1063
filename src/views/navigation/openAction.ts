/*
 * Turns an action, which is a type with a value and some extras, into a call of the one link
 * function that opens it. openAction tidies the type and looks it up in a table, whose entries
 * pick from the action what their target needs. Ids and names are taken from the tidied word,
 * while addresses and other free text come from the value as it was sent.
 */
import { linkToCampaignDetail } from "../campaign/linkToCampaignDetail";
import { linkToFlashSaleDetail } from "../flash-sale/linkToFlashSaleDetail";
import { linkToGame } from "../game/linkToGame";
import { linkToAllCatalog, linkToCatalog } from "../leaflet/linkToCatalog";
import { linkToNewsFeed } from "../newsfeed/linkToNewsFeed";
import { linkToPurchaseHistory } from "../order/linkToPurchaseHistory";
import { linkToEcmCategoryPage } from "../product/linkToEcmCategoryPage";
import { linkToProductDetail } from "../product/linkToProductDetail";
import {
  linkToQuickEcomCate,
  linkToQuickEcomHome,
  linkToQuickEcomStall,
} from "../quick-commerce/linkToQuickEcom";
import { linkToStallDetail } from "../stall/linkToStallDetail";
import { linkToVoucherDetail } from "../voucher/linkToVoucherDetail";
import { linkToScreen } from "./linkToScreen";
import type { Action } from "./ProcessNavigation";
import {
  linkToCheckPrice,
  linkToInviteFriend,
  linkToNewsDetail,
  linkToNotiView,
  linkToPopup,
  linkToSurvey,
  linkToWebBrowser,
  linkToWebPage,
} from "./simpleTargets";

/** An action, its value also as the word or id that it usually is. */
type Prepared = Action & { word: string };

/**
 * The keys must be in lower case, since the type is lowered before it is looked up; a key with a
 * capital would never be found.
 */
const targets: Record<string, (action: Prepared) => unknown> = {
  linktoproductcategory: () => linkToEcmCategoryPage(),
  linktoecmcategory: () => linkToEcmCategoryPage(),
  linktoproductdetail: ({ word }) => linkToProductDetail(word),
  linktogame: ({ word }) => linkToGame(word),
  linktosurvey: ({ value, title }) => linkToSurvey(value, title ?? "survey_title"),
  // Web addresses take the untouched value, because lowering it could change a path or a query
  // where case matters.
  linktowebpage: ({ value }) => linkToWebPage(value),
  linktowebbrowser: ({ value }) => linkToWebBrowser(value),
  openpopup: ({ value }) => linkToPopup(value),
  linktocatalog: ({ word }) => linkToCatalog(word),
  linktoallcatalog: ({ word }) => linkToAllCatalog(word),
  linktonewsdetails: ({ value }) => linkToNewsDetail(value),
  linktoinvitefriend: () => linkToInviteFriend(),
  linktonewsfeed: ({ word }) => linkToNewsFeed(word),
  // Only the exact text "1" marks the voucher as the member's own; "0" or nothing opens it as any
  // other.
  linktovoucher: ({ word, extraValue }) => linkToVoucherDetail(word, { myVoucher: extraValue === "1" }),
  linktocheckprice: () => linkToCheckPrice(),
  linktopurchasehistory: ({ word }) => linkToPurchaseHistory(word),
  linktostalldetail: ({ word, extraValue }) => linkToStallDetail(word, { schemeActiveId: extraValue }),
  linktoflashsaledetail: ({ word, extraValue }) =>
    linkToFlashSaleDetail(word, { flashSaleSliderId: extraValue }),
  linktonotiview: () => linkToNotiView(),
  linktoscene: ({ word }) => linkToScreen(word),
  linktocampaign: ({ word, extraValue }) => linkToCampaignDetail(word, { schemeActiveId: extraValue }),
  linktoquickecomcate: ({ word }) => linkToQuickEcomCate(word),
  linktoquickecomstall: ({ word }) => linkToQuickEcomStall(word),
  linktoquickecomhome: () => linkToQuickEcomHome(),
};

/** Opens what an action leads to. One whose type is unknown does nothing. */
export async function openAction(action: Action): Promise<void> {
  // For example, the type " LinkToGame" with the value " 6 " becomes "linktogame" and "6", and so
  // leads to linkToGame("6").
  const [type, word] = [action.type, action.value].map(text => text.trim().toLowerCase());
  // A plain lookup would also find what every object inherits, such as "constructor", and call it.
  // The target is awaited, so that its failure reaches the caller.
  if (Object.hasOwn(targets, type)) await targets[type]({ ...action, word });
}
