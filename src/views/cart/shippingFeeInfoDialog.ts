import { currentStore } from "~/core/currentStore";
import { text } from "~/locale/AppTranslations";
import { ask } from "~/ui/dialog/ask";

/** Tells how and for how much the current store delivers. */
export async function shippingFeeInfoDialog(): Promise<void> {
  const message = text(currentStore.getCurrentStore().shippingConditionLong);
  await ask({ message, answers: { close: text("e_shipping_fee_info_button") } });
}
