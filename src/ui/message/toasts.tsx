import { CircleAlert, CircleCheck, Info } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import { messageList } from "./messageList";

export function successToast(message: string): void {
  messageList.show({ text: message, icon: <CircleCheck />, duration: 5000 });
}

export function errorToast(message: string): void {
  messageList.show({ text: message, icon: <CircleAlert />, duration: 5000, isAlert: true });
}

/** Shows the text of a key, which may be HTML. */
export function infoToast(messageKey: string): void {
  messageList.show({ text: text(messageKey), icon: <Info />, duration: 10_000 });
}
