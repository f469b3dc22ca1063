/*
 * Follows links into the fast delivery and opens the page they lead to. What the page depends on
 * is looked up first: the zone for the shop, and for a category or a stall the object itself,
 * which travels along to the page.
 */
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { QuickEcommerceProvider, type Zone } from "~/provider/quick-commerce/QuickEcommerceProvider";
import { ListStore } from "~/provider/store/ListStore";
import { QuickEcommerceRepository } from "~/repository/quick-commerce/QuickEcommerceRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { lookUp, lookUpId } from "../navigation/lookUp";
import { explainDistance } from "./explainDistance";

/** Opens the fast delivery's own shop, where the shopper is near enough for it. */
export async function linkToQuickEcomHome() {
  // A store that doesn't sell online has none, however near it is. The page says so.
  if (!read(ListStore).enableOrderOnline()) return void navigator.push("/quick_ecommerce");
  // When the lookup brings no zone, neither branch runs and nothing is opened from here.
  const zone = await lookUp(findZone);
  if (zone?.availableQEZone) void navigator.push("/quick_ecommerce");
  else if (zone) await explainDistance(zone);
}

export async function linkToQuickEcomCate(categoryId: string) {
  const category = await lookUpId(categoryId, QuickEcommerceRepository.fetchCateInfoQuickEcommerceCate);
  // Null and undefined part ways here: null shows the message, while undefined ends without a word
  // from this function.
  if (category) void navigator.push("/quick_ecommerce_cate_detail", { category });
  else if (category === null) AppSnackBar.showFlushbar(text("e_category_not_found"));
}

export async function linkToQuickEcomStall(stallId: string) {
  const stall = await lookUpId(stallId, QuickEcommerceRepository.fetchStallInfoQuickEcommerce);
  if (stall) void navigator.push("/qe_stall_detail_view", { stall });
  else if (stall === null) AppSnackBar.showFlushbar(text("campaign_not_found"));
}

async function findZone(): Promise<Zone | undefined> {
  const zone = await read(QuickEcommerceProvider).zone.load();
  // The shop reads the delivery hours too, so they are loaded before it opens. A zone that is
  // unavailable opens no shop and skips the wait.
  if (zone?.availableQEZone) await read(ECMTimeProvider).hourDeliveryInf.load();
  return zone;
}
