import type { Refusal } from "~/core/Answer";
import { tellRefusal } from "~/ui/dataOrTell";

/** Tells that the account takes no further tries, a moment after the loading dialog has gone. */
export function lockedDialog(refusal: Refusal, delay: number, onClose?: () => void): void {
  setTimeout(() => tellRefusal(refusal, onClose), delay);
}
