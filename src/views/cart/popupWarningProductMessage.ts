import { text } from "~/locale/AppTranslations";
import { ask } from "~/ui/dialog/ask";

/** Whether the shopper agrees to what a product's own message says. */
export async function popupWarningProductMessage(message: string): Promise<boolean> {
  const answers = {
    cancel: text("e_warning_message_cancel_btn"),
    accept: text("e_warning_message_accept_btn"),
  };
  return (await ask({ message, answers })) === "accept";
}
