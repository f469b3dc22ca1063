/*
 * Opens a dialog with the current store's delivery conditions, headed by the distance to the
 * address unless the order is picked up at the store.
 */
import { currentStore } from "~/core/currentStore";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { ask } from "~/ui/dialog/ask";
import { ServerWords } from "~/ui/ServerWords";
import { ECMDistanceBoxMessage } from "./ECMDistanceBoxMessage";
import styles from "./shippingFeeInfoDialog.module.css";

/** Tells how and for how much the current store delivers, and how far the chosen address is. */
export async function shippingFeeInfoDialog(): Promise<void> {
  // The info button is switched off in here, since it would open this same dialog again on top.
  const message = (
    <div className={styles.message}>
      {!read(ECMTimeProvider).isPickupAtStore && <ECMDistanceBoxMessage hasInfo={false} />}
      <ServerWords>{text(currentStore.getCurrentStore().shippingConditionLong)}</ServerWords>
    </div>
  );
  const answers = { close: text("e_shipping_fee_info_button") };
  await ask({ title: text("e_condition_box_title"), message, answers });
}
