import { type Answer, lost } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { StorageManager } from "~/core/storage/StorageManager";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { LEFT, untilLeft } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";
import type { OTPProps } from "~/views/sign-in/InputOTPView";

/** Finds out how the member with this number signs in, and opens the page for it. Whatever stands in the way is shown. */
export async function continueWithPhone(typed: string): Promise<void> {
  appAnalytics.logLoyaltyNewEventSystem("011.001", "input_phone");
  const phoneNumber = `0${typed.replace(/^0+/, "")}`;
  navigator.preload("/input_pin");
  const next = await untilLeft(() => findNextPage(phoneNumber));
  if (next !== LEFT) dataOrTell(next)?.();
}

/** Opens the page on which the member goes on. */
type Way = () => unknown;

async function findNextPage(phoneNumber: string): Promise<Answer<Way>> {
  const check = await SignInRepository.phoneVerification(phoneNumber);
  if (!("data" in check)) return check;
  const { status, otpRefText } = check.data;
  if (status === "normal") return codePage({ phoneNumber }, otpRefText);

  const login = await SignInRepository.loginWithPhone(phoneNumber);
  if (!("data" in login)) return login;
  const { username, loginWithPin, otpSent, otpRefText: reference } = login.data;
  // A signed-in member may have mistyped its number: until another one has signed in, its own name stays.
  if (!GlobalConfig.isLogin) await StorageManager.setStorage("USERNAME", username);
  if (loginWithPin) {
    const accountOver365 = status === "accountOver365";
    return { data: () => navigator.push("/input_pin", { phoneNumber, username, accountOver365 }) };
  }
  // An account that was opened at the till signs in with a code the first time.
  if (!otpSent && !reference) return lost();
  return codePage({ phoneNumber, username, posAccount: true, loginOTP: true }, reference);
}

/** Where the code is typed that was just sent, be it without its reference. */
function codePage(owner: Omit<OTPProps, "otpRefText">, otpRefText = ""): Answer<Way> {
  return { data: () => navigator.push("/register_by_otp", { ...owner, otpRefText }) };
}
