import type { Answer } from "~/core/Answer";
import type { PinCheck } from "~/model/sign-in/signInAnswers";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";

/** Has the PIN checked before a protected action. */
export function confirmPin(pin: string, actionName?: string): Promise<Answer<PinCheck>> {
  return behindLoading(() => PinRepository.verifyPin(pin, actionName));
}

/** Trades the PIN for the code with which the security question can be changed. */
export function confirmQuestionChange(pin: string): Promise<Answer<string>> {
  return behindLoading(() => PinRepository.requestResetQuestion(pin));
}
