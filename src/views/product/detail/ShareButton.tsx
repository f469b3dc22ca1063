/*
 * Draws a share button for a product that has a dynamicLink, and nothing for others.
 */
import { Share2 } from "lucide-react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { eventOf } from "~/model/product/productFacts";
import { share } from "~/ui/share";
import styles from "./ShareButton.module.css";

/** Hands a product's link to another app. Some products have none. */
export function ShareButton({ product }: { product: ECMProduct }) {
  const { dynamicLink } = product;
  if (!dynamicLink) return null;
  // The event is logged before sharing and the outcome isn't awaited, so it counts presses,
  // including those where the shopper then shares nothing.
  const press = () => {
    appAnalytics.logNewEventSystem("002", "click_share_product", "product_detail", eventOf(product));
    void share({ url: dynamicLink });
  };
  return (
    <button type="button" className={styles.button} aria-label={text("share")} onClick={press}>
      <Share2 size={22} />
    </button>
  );
}
