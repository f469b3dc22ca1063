import { analytics } from "~/platform/analytics";
import { dotted, logToBoth, type Values } from "./logToBoth";

const TABS = ["Menu_home_click", "Menu_Category_click", "Menu_Brand_store_click"];

/** The service's numbers for what an item of the newsfeed is about. */
const NEWSFEED_TYPES: Record<number, string | undefined> = {
  1: "NEWSFEED_PROMOTION",
  2: "NEWSFEED_GAME",
  3: "NEWSFEED_NEWS",
  4: "NEWSFEED_FACEBOOK",
};

/** The home shell and what it leads to: banners, leaflets, games, news and notifications. */
export const homeEvents = {
  logHomeView(): void {
    analytics.logEvent("Home_view");
  },

  /** Only the first three tabs are counted. */
  logHomeBottomNavigationClick(tabIndex: number): void {
    if (TABS[tabIndex]) logToBoth(TABS[tabIndex]);
  },

  logClickBottomBarButton(buttonName: string): void {
    analytics.logEvent("click_bottom_bar_button", { button_name: buttonName });
  },

  logViewHomePageTap(pageName: string): void {
    analytics.logEvent("view_home_page_tap", { page_name: pageName });
  },

  logHomeBannerClick(index: number): void {
    analytics.logEvent(`Home_Banner${index + 1}_click`);
  },

  logCatalogHomePageBannerClick(index: number): void {
    analytics.logEvent(`Home_Promotion${index + 1}_click`);
  },

  logWelcomePage(pageIndex: string): void {
    analytics.logEvent("view_welcome_page", { page_index: pageIndex });
  },

  /** The code is the shortcut's tracking id; one without it is not counted. */
  logCircleNav(code: string | undefined): void {
    if (code) logToBoth(`circle_nav_${code}`, { event_id: dotted(code) });
  },

  logPopupSpam(action: "show" | "visit", popupId: number): void {
    analytics.logEvent(`spam_popup_${action}`, { popup_id: popupId });
  },

  logCatalog(action: "start" | "read" | "finish", catalog: { id: number; catalogueName: string }): void {
    const name = `${catalog.id}_${shorten(catalog.catalogueName)}`;
    logToBoth(`catalog_${action}`, { catalog_id: `${catalog.id}`, catalog_name: name });
  },

  logCallOrderOnlineWithCatalog(values: Values): void {
    logToBoth("call_to_order_catalog", values);
  },

  logGame(action: "start" | "playing", game: { id: number; title: string }): void {
    analytics.logEvent(`game_${action}`, { game_id: game.id, game_name: game.title });
  },

  logNewsFeed(
    action: "read" | "share",
    item: { id: number; title: string; category: number },
    businessUnit: string,
  ): void {
    analytics.logEvent(`newsfeed_${action}`, {
      newsfeed_name: `${item.id}_${shorten(item.title)}`,
      newfeed_bu: businessUnit,
      newfeed_type: NEWSFEED_TYPES[item.category] ?? "null",
    });
  },

  logNotification(notificationId: string): void {
    analytics.logEvent("notification_read", { noti_id: notificationId });
  },

  /** The query tells which campaign the link is of. */
  logDeepLink(link: string): void {
    analytics.logEvent("deep_link", { link });
  },
};

/** The services cut long values; the reports count on this length. */
const shorten = (text: string) => text.slice(0, 50);
