import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { StorageManager } from "~/core/storage/StorageManager";
import type { LoginStatus } from "~/model/sign-in/signInAnswers";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";
import { navigator } from "~/ui/navigator/Navigator";

/** Asks the member with this address for the PIN. Gives what the back end says of the address. */
export async function continueWithEmail(email: string): Promise<LoginStatus | undefined> {
  appAnalytics.logLoyaltyNewEventSystem("012.001", "input_email");
  showLoading();
  navigator.preload("/input_pin");
  const login = await new SignInRepository().loginWithEmail(email).finally(hideLoading);
  if (login?.status === "notRegistered")
    appAnalytics.logLoyaltyNewEventSystem("012.002", "input_wrong_email");
  if (login?.status === "success") {
    const { username = "" } = login;
    // As with a phone number: a signed-in member's own name stays until another one has signed in.
    if (!GlobalConfig.isLogin) await StorageManager.setStorage("USERNAME", username);
    void navigator.push("/input_pin", { username, email });
  }
  return login?.status;
}
