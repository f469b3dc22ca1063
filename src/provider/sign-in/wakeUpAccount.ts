import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";

/**
 * Sends a member whose account slept for a year the code that wakes it up. Gives the code's reference; whatever
 * stands in the way is shown.
 */
export async function wakeUpAccount(username: string): Promise<string | undefined> {
  showLoading();
  const answer = await new RegistrationRepository().reActiveAccount(username).finally(hideLoading);
  if (answer && !answer.otpRefText) showSomethingWrong();
  return answer?.otpRefText;
}
