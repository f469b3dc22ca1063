/*
 * Reports how shoppers look for products. Browsing and searching go to analytics alone, while
 * flash sales, stall pages and price scans go to attribution too. Nothing is kept between calls,
 * and they need no order among themselves.
 */
import { analytics } from "~/platform/analytics";
import { attribution } from "~/platform/attribution";
import type { FlashSaleCodes } from "./eventCodes";
import { dotted, logToBoth, type Values } from "./logToBoth";

/** Looking for products: categories, flash sales, stalls and the price check. */
export const productEvents = {
  logCategoryListView(): void {
    analytics.logEvent("Category_Listing_view");
  },

  logUsingSearchBar(): void {
    analytics.logEvent("Product_list_search");
  },

  logViewMoreProductList(): void {
    analytics.logEvent("StoreO_ProdMore_click");
  },

  logViewProductOnThumbnail(): void {
    analytics.logEvent("StoreO_Product_click");
  },

  logFlashSaleV2<C extends keyof FlashSaleCodes>(code: C, label: FlashSaleCodes[C]): void {
    // Name and id come from the same code: "a_b" gives "flash_sale_a_b" and the id "a.b". The
    // label must be one that the type allows for that code.
    logToBoth(`flash_sale_${code}`, { event_name: label, event_id: dotted(code) });
  },

  logEventStallLandingPage(
    eventName: "Landing_view" | "FlashSale_Landing_view" | "Landing_Scheme_click",
    values: Values,
  ): void {
    logToBoth(eventName, values);
  },

  logEventForPromotionStallPage(
    eventName:
      | "Landing_Banner_click"
      | "FlashSale_Landing_Banner_click"
      | "Promotion_Banner_click"
      | "Promotion_Product_more_click",
  ): void {
    logToBoth(eventName);
  },

  logScanPrice(
    action:
      | "view_intro_page"
      | "faq"
      | "how_it_work"
      | "start"
      | "gps_accept_open"
      | "gpsno_accept_open"
      | "process"
      | "success"
      | "not_sell_item"
      | "check_item"
      | "access_camera",
  ): void {
    analytics.logEvent(`scan_${action}`);
    // Both get the same name, such as "scan_start", but only attribution also gets the bare
    // action, "start".
    attribution.logEvent(`scan_${action}`, { scan_action: action });
  },
};
