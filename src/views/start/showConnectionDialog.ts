import { text } from "~/locale/AppTranslations";
import { exitApp } from "~/platform/app";
import { showAlert } from "~/ui/dialog/AlertDialog";

/** Nothing goes on without the back end: the shopper tries again or leaves. */
export function showConnectionDialog(retry: () => void): void {
  void showAlert({
    title: text("no_internet"),
    content: text("check_connect_and_retry"),
    buttons: [
      { label: text("exit").toUpperCase(), onPress: exitApp },
      { label: text("retry").toUpperCase(), onPress: retry },
    ],
    back: false,
  });
}
