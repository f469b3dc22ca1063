/*
 * Tells the shopper why the current store has no fast delivery for them, in one of two dialogs. A
 * zone with a distance gets a plain notice that names it, and one without gets an offer to open
 * the settings.
 */
import { currentStore } from "~/core/currentStore";
import { text, textFormat } from "~/locale/AppTranslations";
import { formatDistance } from "~/locale/format";
import type { Zone } from "~/provider/quick-commerce/QuickEcommerceProvider";
import { customGeneralDialog } from "~/ui/dialog/customGeneralDialog";
import { offerSettings } from "~/ui/dialog/offerSettings";

/** Tells why there is no fast delivery from the current store. */
export async function explainDistance({ distanceToStore }: Zone): Promise<void> {
  const { name } = currentStore.getCurrentStore();
  const title = text("attention");
  // Compared with undefined, so a distance of 0 still counts as known.
  if (distanceToStore !== undefined) {
    const message = textFormat("warning_link_to_quick_ecommerce_2", [
      name,
      `(${formatDistance(distanceToStore)})`,
    ]);
    return customGeneralDialog({ title, message, button: text("OK") });
  }
  const message = textFormat("warning_link_to_quick_ecommerce_1", [name]);
  await offerSettings({ title, message, cancel: text("OK"), open: text("Open settings") });
}
