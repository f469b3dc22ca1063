/*
 * Opens a notice with the icon of its kind and returns without waiting for it to be closed;
 * onClose is the way to hear of that.
 */
import { isServiceTemporarilyUnavailable } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { customGeneralDialog, type GeneralDialog } from "./customGeneralDialog";

/**
 * The message is narrowed to a string, since errorDialog inspects it.
 */
type Message = Pick<GeneralDialog, "title" | "button" | "onClose"> & { message: string };

export function errorDialog({ message, ...more }: Message): void {
  const isPageOfServer = isServiceTemporarilyUnavailable(message);
  void customGeneralDialog({
    type: "error",
    message: isPageOfServer ? text("some_thing_wrong") : message,
    ...more,
  });
}

export function warningDialog(message: Message): void {
  void customGeneralDialog({ type: "warning", ...message });
}

export function successDialog(message: Message): void {
  void customGeneralDialog({ type: "success", ...message });
}
