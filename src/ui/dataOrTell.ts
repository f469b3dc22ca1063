import type { Answer, Refusal } from "~/core/Answer";
import { text } from "~/locale/AppTranslations";
import { errorDialog } from "./dialog/messageDialogs";
import { AppSnackBar } from "./message/AppSnackBar";

/** The data of an answer. What came in its place is told to the shopper. */
export function dataOrTell<T>(answer: Answer<T>): T | undefined {
  if ("data" in answer) return answer.data;
  if ("refusal" in answer) tellRefusal(answer.refusal);
  else if (answer.failure) AppSnackBar.showFlushbar(text(answer.failure));
  return undefined;
}

/** Shows why the back end refused. */
export function tellRefusal({ isLocked, errorTitle, errorMsg }: Refusal, onClose?: () => void): void {
  const title = errorTitle || (isLocked ? "temporarily_locked" : "Error");
  errorDialog({ title: text(title), message: text(errorMsg), onClose });
}
