import { text } from "~/locale/AppTranslations";
import { hasShareChoice, offerToApps, type Shared } from "~/platform/share";
import { copy } from "./copy";
import { AppSnackBar } from "./message/AppSnackBar";

/**
 * Lets the shopper hand a link or a text to another app; where there is no choice of them, they get it to paste. False
 * for who closes the choice.
 */
export async function share(shared: Shared): Promise<boolean> {
  if (await hasShareChoice()) return offerToApps(shared);
  const [copied] = Object.values(shared);
  await copy(copied, () => AppSnackBar.showFlushbar(text("card_number_copied")));
  return true;
}
