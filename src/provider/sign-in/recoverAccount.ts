import type { SecurityQuestion } from "~/model/sign-in/SecurityQuestion";
import type { Refusal } from "~/model/sign-in/signInAnswers";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";
import { navigator } from "~/ui/navigator/Navigator";
import { forgottenUsername } from "./forgottenUsername";

interface Proof {
  securityQuestion: string;
  securityAnswer: string;
}

export function loadSecurityQuestions(): Promise<SecurityQuestion[]> {
  showLoading();
  return new RegistrationRepository().getSecurityQuestionList().finally(hideLoading);
}

/** The right answer to the member's question opens the page for a new PIN. Gives the refusal of any other. */
export async function recoverByQuestion(proof: Proof, knownUsername?: string): Promise<Refusal | undefined> {
  const username = await forgottenUsername(knownUsername);
  if (!username) return undefined;
  showLoading();
  navigator.preload("/reset_pin");
  const request = new PinRepository().pinResetRequestBySecurityQuestion({ username, ...proof });
  const answer = await request.finally(hideLoading);
  if (typeof answer !== "string") return answer;
  void navigator.replace("/reset_pin", { pinResetRequestCode: answer, username });
  return undefined;
}

/** Has a way to a new PIN sent to the member's e-mail address. True when that is done; a refusal is shown. */
export async function recoverByEmail(knownUsername?: string): Promise<boolean> {
  const username = await forgottenUsername(knownUsername);
  if (!username) return false;
  showLoading();
  const answer = await new PinRepository().pinResetRequestByEmail(username).finally(hideLoading);
  if (answer && answer !== true) errorDialog(answer.errorTitle, answer.errorMsg);
  return answer === true;
}
