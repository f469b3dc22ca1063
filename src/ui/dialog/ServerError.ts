import { text } from "~/locale/AppTranslations";
import { customGeneralDialog } from "./customGeneralDialog";

export const ServerError = {
  /** Says that the server failed, and how. */
  onServerError(message: string): void {
    customGeneralDialog({ type: "info", title: text("server_error"), message });
  },
};
