import { currentStore } from "../currentStore";

/** What the events of the loyalty features tell of the current store. */
export const storeOfEvent = () => ({ store_id: currentStore.findCurrentStore()?.siteCode });
