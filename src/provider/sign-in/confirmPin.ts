import type { PinCheck, Refusal } from "~/model/sign-in/signInAnswers";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";

/** Has the PIN checked before a protected action. Without an answer, the member has been told. */
export function confirmPin(pin: string, actionName?: string): Promise<PinCheck | Refusal | undefined> {
  showLoading();
  return new PinRepository().verifyPin(pin, actionName).finally(hideLoading);
}

/** Trades the PIN for the code with which the security question can be changed. */
export function confirmQuestionChange(pin: string): Promise<string | Refusal | undefined> {
  showLoading();
  return new PinRepository().requestResetQuestion(pin).finally(hideLoading);
}
