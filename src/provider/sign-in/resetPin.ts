import { wait } from "~/core/wait";
import { PinRepository } from "~/repository/sign-in/PinRepository";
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

/** Sets a forgotten PIN anew. True when that is done; a refusal is shown. */
export async function resetPin({ pin, code, username: known }: NewPin): Promise<boolean> {
  const answer = await behindLoading(async () => {
    const username = await forgottenUsername(known);
    return PinRepository.pinResetRequestByCode({ username, pin, code });
  });
  return dataOrTell(answer) === true;
}

/** Leads to the sign-in from which the member came, or to a new one in the place of everything. */
export async function returnToSignIn(): Promise<void> {
  await wait(150);
  const signIn = navigator.stack.findLast(isSignIn);
  if (signIn) navigator.closeAbove(signIn);
  else void navigator.replaceAll("/sign_in");
}
