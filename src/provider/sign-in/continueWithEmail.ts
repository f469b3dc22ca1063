import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { StorageManager } from "~/core/storage/StorageManager";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { LEFT, untilLeft } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";

/** The address itself is refused. Any other refusal means that no account has it. */
const INVALID = 901;

/** Asks the member with this address for the PIN. False when no account has the address; other refusals are shown. */
export async function continueWithEmail(email: string): Promise<boolean> {
  appAnalytics.logLoyaltyNewEventSystem("012.001", "input_email");
  navigator.preload("/input_pin");
  const answer = await untilLeft(() => SignInRepository.loginWithEmail(email));
  if (answer === LEFT) return true;
  if ("refusal" in answer && answer.refusal.code !== INVALID) {
    appAnalytics.logLoyaltyNewEventSystem("012.002", "input_wrong_email");
    return false;
  }
  const login = dataOrTell(answer);
  if (login) {
    const { username } = login;
    // As with a phone number: a signed-in member's own name stays until another one has signed in.
    if (!GlobalConfig.isLogin) await StorageManager.setStorage("USERNAME", username);
    void navigator.push("/input_pin", { username, email });
  }
  return true;
}
