/*
 * Turns a button of an article into a tab of the home shell and an action. For a navigation button
 * its title picks both from a table; for other buttons the article decides whether the value is a
 * game or a catalogue.
 */
import {
  type Cta,
  CtaType,
  NewsFeedCategory,
  type NewsFeedItem,
  NewsFeedLayout,
} from "~/model/newsfeed/NewsFeed";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import { showTab } from "../navigation/simpleTargets";

/** The tab below which each kind of target opens, and the action that opens it. */
const TARGETS: Record<string, [tab: number, action: string] | undefined> = {
  cate: [ViewIndex.Category, "linktoecmcategory"],
  voucher: [ViewIndex.Home, "linktovoucher"],
  list_voucher: [ViewIndex.Home, "linktoscene"],
  link_to_screen: [ViewIndex.Home, "linktoscene"],
  flash_sale: [ViewIndex.Home, "linktoflashsaledetail"],
  campaign: [ViewIndex.Home, "linktocampaign"],
};
/**
 * Used for each title that the table doesn't list.
 */
const STALL: [number, string] = [ViewIndex.Stall, "linktostalldetail"];

/** Opens what the first button of an article leads to. */
export function followCta({ type, title, value }: Cta, { category, layout }: NewsFeedItem): void {
  if (type === CtaType.navigation) {
    const [tab, action] = TARGETS[title] ?? STALL;
    // The tab comes first because showing it closes what lies over the home shell, which would
    // include a page the action had just opened.
    showTab(tab);
    const target = title === "list_voucher" ? "list_voucher" : value;
    // Without a target the shopper stays on the tab.
    if (target) void ProcessNavigation.onHandleAction(action, target);
  } else if (value && category === NewsFeedCategory.game && layout === NewsFeedLayout.gameArticle) {
    void ProcessNavigation.onHandleAction("linktogame", value);
  } else if (value && category === NewsFeedCategory.promotion) {
    void ProcessNavigation.onHandleAction("linktoallcatalog", value);
  }
}
