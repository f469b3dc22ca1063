import { isLost } from "~/core/Answer";
import { wait } from "~/core/wait";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";
import { isSignIn } from "~/ui/openSignIn";
import { forgottenUsername } from "./forgottenUsername";

interface NewPin {
  pin: string;
  /** Proves that the member may set it. */
  code: string;
  username?: string;
}

/** The last code without an answer. It may be used up. */
let unanswered: string | undefined;

/** Sets a forgotten PIN anew. True when that is done; a refusal is shown. */
export async function resetPin({ pin, code, username: known }: NewPin): Promise<boolean> {
  return behindLoading(async () => {
    const username = await forgottenUsername(known);
    const answer = await PinRepository.pinResetRequestByCode({ username, pin, code });
    if ("refusal" in answer && code === unanswered && (await isPin(username, pin))) return true;
    if (isLost(answer)) unanswered = code;
    return dataOrTell(answer) === true;
  });
}

/** A wrong one costs a try. */
const isPin = async (username: string, pin: string) =>
  "data" in (await SignInRepository.getToken(username, pin));

/** Leads to the sign-in from which the member came, or to a new one in the place of everything. */
export async function returnToSignIn(): Promise<void> {
  await wait(150);
  const signIn = navigator.stack.findLast(isSignIn);
  if (signIn) navigator.closeAbove(signIn);
  else void navigator.replaceAll("/sign_in");
}
