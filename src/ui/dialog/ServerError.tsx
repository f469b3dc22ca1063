/*
 * Opens a dialog about a failure of the server and doesn't wait for it to be closed.
 */
import { Info } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import { navigator } from "~/ui/navigator/Navigator";
import { GeneralDialog } from "./customGeneralDialog";

export const ServerError = {
  /** Says that the server failed, and how. */
  onServerError(message: string): void {
    // Goes to the card and is the dialog's label too.
    const title = text("server_error");
    const icon = <Info size={26} color="#ffb200" />;
    void navigator.open(<GeneralDialog message={message} title={title} icon={icon} />, { label: title });
  },
};
