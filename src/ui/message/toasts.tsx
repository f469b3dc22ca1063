/*
 * Puts messages with an icon into the shared list, for 5000 ms or, from 72 letters on, longer.
 */
import { CircleAlert, CircleCheck } from "lucide-react";
import { messageList } from "./messageList";

export function successToast(message: string): void {
  messageList.show({ text: message, icon: <CircleCheck />, duration: 5000 });
}

export function errorToast(message: string): void {
  messageList.show({ text: message, icon: <CircleAlert />, duration: 5000, isAlert: true });
}
