import { text } from "~/locale/AppTranslations";
import { application, type LanguageCode } from "~/locale/application";
import { hideLoading, showLoading } from "./dialog/progressDialog";
import { AppSnackBar } from "./message/AppSnackBar";

/** Changes the app's language under a loading dialog. Where that fails, the shopper reads the text of the key. */
export async function changeLanguage(code: LanguageCode, { failTextKey }: { failTextKey: string }): Promise<void> {
  showLoading(text("acc_setting_language_loading"));
  const isChanged = await application.changeLanguage(code);
  hideLoading();
  if (!isChanged) AppSnackBar.showFlushbar(text(failTextKey));
}
