import { isServiceTemporarilyUnavailable } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { ask } from "./ask";
import { customGeneralDialog, dialogIcons, type GeneralDialog } from "./customGeneralDialog";

type Message = Pick<GeneralDialog, "title" | "button" | "onClose"> & { message: string };

export function errorDialog({ message, ...more }: Message): void {
  const isPageOfServer = isServiceTemporarilyUnavailable(message);
  customGeneralDialog({
    type: "error",
    message: isPageOfServer ? text("some_thing_wrong") : message,
    ...more,
  });
}

export function warningDialog(message: Message): void {
  customGeneralDialog({ type: "warning", ...message });
}

export function successDialog(message: Message): void {
  customGeneralDialog({ type: "success", ...message });
}

/** An error that the shopper has to agree to: only its button closes it. Resolves when it is gone. */
export async function errorDialogWithButtonOk(message: Omit<Message, "button" | "onClose">): Promise<void> {
  await ask({ ...message, icon: dialogIcons.error, answers: { ok: text("ok") }, back: false });
}
