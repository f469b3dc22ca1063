import { isLost } from "~/core/Answer";
import { oncePerRun } from "~/core/read";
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

/** The codes without an answer. They may be used up. */
const unanswered = oncePerRun(() => new Set<string>());

/** Sets a forgotten PIN anew. True when that is done; a refusal is shown. */
export async function resetPin({ pin, code, username: known }: NewPin): Promise<boolean> {
  return behindLoading(async () => {
    const username = await forgottenUsername(known);
    const answer = await PinRepository.pinResetRequestByCode({ username, pin, code });
    if ("refusal" in answer && unanswered().has(code) && (await isPin(username, pin))) return true;
    if (isLost(answer)) unanswered().add(code);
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
