/*
 * Turns a catalogue into an order, either inside the app or by telephone. Both ways act through
 * shared objects such as the navigator and the current store, and give nothing back to the caller.
 * The order of the steps matters in each.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { read } from "~/core/read";
import type { Catalog } from "~/model/leaflet/Catalog";
import { callPhone } from "~/platform/app";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { ListStore } from "~/provider/store/ListStore";
import { navigator } from "~/ui/navigator/Navigator";
import { ProcessNavigation } from "../navigation/ProcessNavigation";

/** Leads to the home page, and on to what the catalogue is about where it says so. */
export function shopOnline({ linkTo, linkToValue, extraValue }: Catalog): void {
  read(NavigationProvider).switchTo(ViewIndex.Home);
  navigator.popUntil("/home");
  if (linkTo && linkToValue) void ProcessNavigation.onHandleAction(linkTo, linkToValue, { extraValue });
}

/** Calls a store that doesn't sell online. */
export async function callToOrder({ id, catalogueName }: Catalog): Promise<void> {
  callPhone(currentStore.hotline);
  appAnalytics.logOrderOnline();
  // The list of stores is awaited before the lookup. When no store is found the second event is
  // skipped, though the call and the first event have already gone out.
  await read(ListStore).checkListStore();
  const store = currentStore.findCurrentStore();
  if (!store) return;
  appAnalytics.logCallOrderOnlineWithCatalog({
    catalog_id: id,
    catalog_name: catalogueName.trim(),
    store_id: store.storeID,
    store_name: store.name,
  });
}
