/*
 * Opens notices of an error, a warning or a success through customGeneralDialog, and returns
 * without waiting for the shopper. Only errorDialog swaps a server's error page for a general
 * sentence; the others pass their message on as it is.
 */
import { isServiceTemporarilyUnavailable } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useClose } from "~/ui/navigator/entryContext";
import { customGeneralDialog, type GeneralDialog } from "./customGeneralDialog";

type Message = Pick<GeneralDialog, "title" | "message" | "isHtml" | "actions" | "onClose">;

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

/** An error that the shopper has to agree to: only its button closes it. */
export function errorDialogWithButtonOk({ onClose, ...message }: Omit<Message, "actions">): void {
  customGeneralDialog({
    type: "error",
    ...message,
    isHideClose: true,
    barrierDismissible: false,
    actions: <OkButton onPress={onClose} />,
  });
}

/**
 * A component of its own, as useClose is a hook and has to run within the dialog that it closes.
 */
function OkButton({ onPress }: { onPress?: () => void }) {
  const close = useClose();
  const press = () => {
    // The close is asked for before the callback runs.
    close();
    onPress?.();
  };
  return <PrimaryButton onPress={press}>{text("ok")}</PrimaryButton>;
}
