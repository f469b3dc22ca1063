import { text } from "~/locale/AppTranslations";
import { application, type LanguageCode } from "~/locale/application";
import { behindLoading } from "./dialog/behindLoading";
import { AppSnackBar } from "./message/AppSnackBar";

/** Changes the app's language under a loading dialog; shows the message where that fails. */
export async function changeLanguage(code: LanguageCode, failure: string): Promise<void> {
  const change = () => application.changeLanguage(code);
  const isChanged = await behindLoading(change, text("acc_setting_language_loading"));
  if (!isChanged) AppSnackBar.showFlushbar(failure);
}
