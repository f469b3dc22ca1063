/*
 * Reports what came of putting a product into the cart. One event goes out whatever the outcome;
 * the cart events and the message to the shopper follow only after "done".
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { eventOf } from "~/model/product/productFacts";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import type { Outcome } from "~/views/cart/changeCart";
import type { ECMProductDetailProps } from "./ECMProductDetail";

/** Tells what has come of a product that was put into the cart from its page. */
export function reportAdded(
  product: ECMProduct,
  quantity: number,
  outcome: Outcome,
  { stall, flashSaleItem, fromPromotionStall }: Omit<ECMProductDetailProps, "product">,
): void {
  appAnalytics.logNewEventSystem("009", "add_to_shopping_cart", "product_detail", eventOf(product));
  if (outcome !== "done") return;
  appAnalytics.logOrderOnlineAddToCart(product, quantity);
  // Independent of the two cases below, so one call can log both this event and a landing event.
  if (fromPromotionStall)
    appAnalytics.logEventAddToCartStall("Promotion_Product_AddToCart", product, quantity);
  // A stall goes before a flash sale item, so at most one landing event is sent.
  if (stall) appAnalytics.logEventAddToCartStall("Landing_Product_AddToCart", product, quantity);
  else if (flashSaleItem)
    appAnalytics.logEventAddToCartStall("FlashSale_Landing_Product_AddToCart", product, quantity);
  // With quantity 0 nothing was added, so the message is left out.
  if (quantity > 0) AppSnackBar.showSimpleTopFlash("k_added_to_list");
}
