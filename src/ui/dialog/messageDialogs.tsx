import { isServiceTemporarilyUnavailable } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useClose } from "~/ui/navigator/entryContext";
import { customGeneralDialog, type GeneralDialogOptions } from "./customGeneralDialog";
import { hideLoading } from "./progressDialog";

export function errorDialog(
  title: string,
  message: string,
  options?: Pick<GeneralDialogOptions, "isHtml" | "onClose">,
): void {
  hideLoading();
  const isPageOfServer = isServiceTemporarilyUnavailable(message);
  customGeneralDialog(isPageOfServer ? text("some_thing_wrong") : message, title, "error", options);
}

export function warningDialog(title: string, message: string): void {
  customGeneralDialog(message, title, "warning");
}

export function successDialog(
  title: string,
  message: string,
  onClose?: () => void,
  options?: Pick<GeneralDialogOptions, "actions">,
): void {
  customGeneralDialog(message, title, "success", { ...options, onClose });
}

/** An error that the shopper has to agree to: only its button closes it. */
export function errorDialogWithButtonOk(message: string, title: string, callback?: () => void): void {
  customGeneralDialog(message, title, "error", {
    isHideClose: true,
    barrierDismissible: false,
    actions: <OkButton onPress={callback} />,
  });
}

function OkButton({ onPress }: { onPress?: () => void }) {
  const close = useClose();
  const press = () => {
    close();
    onPress?.();
  };
  return <PrimaryButton onPress={press}>{text("ok")}</PrimaryButton>;
}
