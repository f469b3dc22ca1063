import { text } from "~/locale/AppTranslations";
import { navigator } from "~/ui/navigator/Navigator";
import { showAlert } from "./AlertDialog";

/** Asks a guest to sign in for what only a member can do. */
export function appRequestLogin(message: string): void {
  void showAlert({
    title: text("nav_noti"),
    content: message,
    buttons: [
      { label: text("close").toUpperCase() },
      { label: text("acc_login_form_label").toUpperCase(), onPress: () => void navigator.push("/sign_in") },
    ],
    tapOutside: true,
  });
}
