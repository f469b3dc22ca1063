import { text } from "~/locale/AppTranslations";
import { hasAppSettings, openAppSettings } from "~/platform/settingsPage";
import { ask } from "./ask";

interface Offer {
  title: string;
  message?: string;
  cancel: string;
  open: string;
  /** Another way on, which needs nothing of the phone. */
  instead?: string;
}

/**
 * Offers the phone's settings to who refused what the app needs, and gives the answer. Where there are none to open,
 * it only says what is missing.
 */
export async function offerSettings({ title, message, cancel, open, instead }: Offer) {
  const answers = hasAppSettings()
    ? { cancel, instead, open }
    : { cancel: text("close"), instead: undefined, open: undefined };
  const answer = await ask({ title, message, answers });
  if (answer === "open") void openAppSettings();
  return answer;
}
