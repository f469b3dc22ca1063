/*
 * Reports to analytics alone how shoppers choose, change and contact stores.
 */
import type { Store } from "~/model/store/Store";
import { analytics } from "~/platform/analytics";

/** What the shopper does with the stores. */
export const storeEvents = {
  logStore(
    action: "set_favorite_store" | "store_call" | "store_direction" | "store_change" | "store_choose",
    store: Pick<Store, "nameTracking">,
  ): void {
    // The prefix is put before the action as it stands, so "store_call" goes out as
    // "store_store_call". The store is told by its nameTracking alone.
    analytics.logEvent(`store_${action}`, { store_name: store.nameTracking });
  },

  logUsingChooseStore(
    eventName:
      | "Intro_view"
      | "Intro_next_click"
      | "Intro_skip_click"
      | "Intro_find_click"
      | "Stores_list_view"
      | "Stores_list_search"
      | "Stores_list_confirmed",
  ): void {
    analytics.logEvent(eventName);
  },
};
