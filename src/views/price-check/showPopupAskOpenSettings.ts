import { text } from "~/locale/AppTranslations";
import { openAppSettings } from "~/platform/settingsPage";
import { ask } from "~/ui/dialog/ask";

/** Offers the phone's settings to who refused what the price check needs. Tells whether they go there. */
export async function showPopupAskOpenSettings(): Promise<boolean> {
  const answer = await ask({
    title: text("checkprice_ask_open_location_settings_title"),
    answers: {
      cancel: text("checkprice_ask_open_settings_cancel"),
      open: text("checkprice_ask_open_settings_open"),
    },
  });
  if (answer === "open") void openAppSettings();
  return answer === "open";
}
