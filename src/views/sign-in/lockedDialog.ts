import { text } from "~/locale/AppTranslations";
import type { Refusal } from "~/model/sign-in/signInAnswers";
import { errorDialog } from "~/ui/dialog/messageDialogs";

/** Tells that the account takes no further tries, a moment after the loading dialog has gone. */
export function lockedDialog({ errorTitle, errorMsg }: Refusal, delay: number, onClose?: () => void): void {
  const title = errorTitle || text("temporarily_locked");
  const show = () => errorDialog(title, errorMsg, { isHtml: true, onClose });
  setTimeout(show, delay);
}
