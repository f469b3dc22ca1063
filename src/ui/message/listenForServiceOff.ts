import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { titleOf } from "~/model/start/appInfoParts";
import { AppSnackBar } from "./AppSnackBar";

/** Tells the shopper when the member services are off, once for all requests that find out together. */
export function listenForServiceOff(): void {
  let isShown = false;
  events.serviceOff.listen(() => {
    if (isShown) return;
    isShown = true;
    AppSnackBar.showFlushbar(loyaltyOffNote(), { onClose: () => (isShown = false) });
  });
}

function loyaltyOffNote(): string {
  const note = GlobalConfig.appInfo?.loyaltyOffNote;
  return (note && titleOf(note)) || text("loyalty_off");
}
