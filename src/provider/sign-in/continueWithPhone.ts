import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { StorageManager } from "~/core/storage/StorageManager";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { navigator } from "~/ui/navigator/Navigator";
import type { OTPProps } from "~/views/sign-in/InputOTPView";

/** Finds out how the member with this number signs in, and opens the page for it. Whatever stands in the way is shown. */
export async function continueWithPhone(typed: string): Promise<void> {
  appAnalytics.logLoyaltyNewEventSystem("011.001", "input_phone");
  const phoneNumber = `0${typed.replace(/^0+/, "")}`;
  navigator.preload("/input_pin");
  const next = await behindLoading(() => findNextPage(phoneNumber));
  next?.();
}

/** Opens the page on which the member goes on. */
type Way = () => unknown;

async function findNextPage(phoneNumber: string): Promise<Way | undefined> {
  const check = dataOrTell(await SignInRepository.phoneVerification(phoneNumber));
  if (!check) return undefined;
  if (check.status === "normal") return codePage({ phoneNumber }, check.otpRefText);

  const login = dataOrTell(await SignInRepository.loginWithPhone(phoneNumber));
  if (!login) return undefined;
  const { username, otpRefText, loginWithPin } = login;
  // A signed-in member may have mistyped its number: until another one has signed in, its own name stays.
  if (!GlobalConfig.isLogin) await StorageManager.setStorage("USERNAME", username);
  if (loginWithPin) {
    const accountOver365 = check.status === "accountOver365";
    return () => navigator.push("/input_pin", { phoneNumber, username, accountOver365 });
  }
  // An account that was opened at the till signs in with a code the first time.
  return codePage({ phoneNumber, username, posAccount: true, loginOTP: true }, otpRefText);
}

/** Where the code is typed that was just sent. Without its reference there is none. */
function codePage(owner: Omit<OTPProps, "otpRefText">, otpRefText: string | undefined): Way | undefined {
  if (otpRefText) return () => navigator.push("/register_by_otp", { ...owner, otpRefText });
  showSomethingWrong();
  return undefined;
}
