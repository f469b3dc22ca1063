/*
 * Trades a username and PIN for a token, makes its owner the member through signInMember and then
 * enters the shop, all behind the loading display. A refusal goes back to the caller unshown,
 * while other failures are shown here. Undefined therefore doesn't mean success: it also follows a
 * failure that was already told.
 */
import type { Refusal } from "~/core/Answer";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { navigator } from "~/ui/navigator/Navigator";
import { enterShop } from "./enterShop";
import { signInMember } from "./signInMember";

/** Signs the member in and opens the shop. Gives the back end's refusal, if that is what comes. */
export async function signInWithPin(username: string, pin: string): Promise<Refusal | undefined> {
  // Started before the PIN is checked, so that loading the page and asking for the token overlap.
  navigator.preload("/home");
  return behindLoading(async () => {
    const answer = await SignInRepository.getToken(username, pin);
    if ("refusal" in answer) return answer.refusal;
    const token = dataOrTell(answer);
    if (!token) return undefined;
    // signInMember throws when the profile can't be read or saved. The shop is then not entered,
    // and the shopper gets a general message.
    try {
      await signInMember(token, username);
      enterShop();
    } catch {
      showSomethingWrong();
    }
    return undefined;
  });
}
