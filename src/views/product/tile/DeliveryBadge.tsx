/*
 * Shows a badge button on products flagged for instant delivery, and explains it in a dialog with
 * a single answer when tapped.
 */
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ask } from "~/ui/dialog/ask";
import styles from "./DeliveryBadge.module.css";

/** Marks what comes within the hour. A tap tells what that means. */
export function DeliveryBadge({ product }: { product: ECMProduct }) {
  // Both the product and the configuration must agree. While appInfo is missing, the status counts
  // as off and no badge is shown.
  if (!product.forceInstantDelivery || !GlobalConfig.appInfo?.oneHourDeliveryStatus) return null;
  // The answer isn't used, as the dialog only informs.
  const explain = () =>
    ask({
      title: text("e_1h_delivery"),
      message: text("e_1h_delivery_des"),
      answers: { understood: text("e_shipping_fee_info_button") },
    });
  return (
    <button type="button" className={styles.badge} aria-label={text("e_1h_delivery")} onClick={explain}>
      <img src="/assets/images/ecommerce/1h_delivery.svg" width={40} height={22} alt="" />
    </button>
  );
}
