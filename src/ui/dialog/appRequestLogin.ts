import { text } from "~/locale/AppTranslations";
import { openSignIn } from "~/ui/openSignIn";
import { showAlert } from "./AlertDialog";

/** Asks a guest to sign in for what only a member can do. */
export function appRequestLogin(message: string): void {
  void showAlert({
    title: text("nav_noti"),
    content: message,
    buttons: [
      { label: text("close").toUpperCase() },
      { label: text("acc_login_form_label").toUpperCase(), onPress: openSignIn },
    ],
    tapOutside: true,
  });
}
