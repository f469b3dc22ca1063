import { text } from "~/locale/AppTranslations";
import { offerSettings } from "~/ui/dialog/offerSettings";

/** Offers the phone's settings to who refused what the price check needs, and what they can do instead, if anything. */
export function showPopupAskOpenSettings(instead?: string) {
  return offerSettings({
    title: text("checkprice_ask_open_location_settings_title"),
    cancel: text("checkprice_ask_open_settings_cancel"),
    open: text("checkprice_ask_open_settings_open"),
    instead,
  });
}
