import { text } from "~/locale/AppTranslations";
import { application, type LanguageCode } from "~/locale/application";
import { hideLoading, showLoading } from "./dialog/progressDialog";
import { AppSnackBar } from "./message/AppSnackBar";

/** Changes the app's language under a loading dialog; shows the message where that fails. */
export async function changeLanguage(code: LanguageCode, failure: string): Promise<void> {
  showLoading(text("acc_setting_language_loading"));
  const isChanged = await application.changeLanguage(code);
  hideLoading();
  if (!isChanged) AppSnackBar.showFlushbar(failure);
}
