/*
 * Takes a new quantity from the product page through the checks, into the cart and on to the
 * analytics. A closed sale or a refused gift ends it with "stopped" before putIntoCart is reached;
 * otherwise the caller gets the outcome of putIntoCart.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { AddFromStall } from "~/core/analytics/shopEventsKit";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { eventOf } from "~/model/product/productFacts";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { type Outcome, putIntoCart } from "~/views/cart/changeCart";
import { tellIfClosed } from "~/views/cart/FlashSaleAddButton";
import { isGiftAllowed } from "~/views/cart/isGiftAllowed";
import type { ECMProductDetailProps } from "./ECMProductDetail";

type OpenedFrom = Omit<ECMProductDetailProps, "product">;

/** Sets on the page of a product how many of it are in the cart, and tells what has come of that. */
export async function putFromPage(
  product: ECMProduct,
  quantity: number,
  openedFrom: OpenedFrom,
  { asksAgain = false } = {},
): Promise<Outcome> {
  const { scheme } = openedFrom;
  // Both checks apply only above 0, so that setting 0 isn't held up by a closed sale or a gift.
  if (quantity > 0 && scheme && tellIfClosed(scheme)) return "stopped";
  if (quantity > 0 && !isGiftAllowed(product)) return "stopped";
  const outcome = await putIntoCart(product, quantity, { asksAgain, events: eventsFrom(openedFrom) });
  if (outcome === "stopped") return outcome;
  appAnalytics.logNewEventSystem("009", "add_to_shopping_cart", "product_detail", eventOf(product));
  if (outcome === "done" && quantity > 0) AppSnackBar.showSimpleTopFlash("k_added_to_list");
  return outcome;
}

/**
 * A stall goes before a flash sale: with fromPromotionStall, stall and flashSaleItem all set, the
 * result is the Promotion and the Landing event, without the FlashSale one.
 */
function eventsFrom({ stall, flashSaleItem, fromPromotionStall }: OpenedFrom): AddFromStall[] {
  const events: AddFromStall[] = fromPromotionStall ? ["Promotion_Product_AddToCart"] : [];
  if (stall) return [...events, "Landing_Product_AddToCart"];
  return flashSaleItem ? [...events, "FlashSale_Landing_Product_AddToCart"] : events;
}
