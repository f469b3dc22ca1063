import type { Refusal } from "~/model/sign-in/signInAnswers";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { navigator } from "~/ui/navigator/Navigator";
import { signInMember } from "./signInMember";

/** Signs the member in and opens the shop. Gives the back end's refusal, if that is what comes. */
export async function signInWithPin(username: string, pin: string): Promise<Refusal | undefined> {
  showLoading();
  navigator.preload("/home");
  try {
    const answer = await new SignInRepository().getToken(username, pin);
    if (!answer || !("access_token" in answer)) return answer;
    await signInMember(answer, username);
  } catch {
    showSomethingWrong();
    return undefined;
  } finally {
    hideLoading();
  }
  void navigator.replaceAll("/home");
  return undefined;
}
