import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { StorageManager } from "~/core/storage/StorageManager";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";
import { navigator } from "~/ui/navigator/Navigator";

/** Finds out how the member with this number signs in, and opens the page for it. Whatever stands in the way is shown. */
export async function continueWithPhone(typed: string): Promise<void> {
  appAnalytics.logLoyaltyNewEventSystem("011.001", "input_phone");
  const phoneNumber = `0${typed.replace(/^0+/, "")}`;
  showLoading();
  const next = await findNextPage(phoneNumber).finally(hideLoading);
  if (next) void navigator.push(next.page, { phoneNumber, ...next.argument });
}

async function findNextPage(phoneNumber: string): Promise<{ page: string; argument: object } | undefined> {
  const repository = new SignInRepository();
  const check = await repository.phoneVerification(phoneNumber);
  if (!check) return undefined;
  if (check.status === "normal") {
    // Without a code there is nothing to type on the next page.
    const { otpRefText } = check;
    return otpRefText ? { page: "/register_by_otp", argument: { otpRefText } } : undefined;
  }

  const login = await repository.loginWithPhone(phoneNumber);
  if (login?.status !== "success") return undefined;
  const { username = "", otpRefText, loginWithPin } = login;
  await StorageManager.setStorage("USERNAME", username);
  if (loginWithPin) {
    const accountOver365 = check.status === "accountOver365";
    return { page: "/input_pin", argument: { username, accountOver365, otpRefText } };
  }
  // An account that was opened at the till signs in with a code the first time.
  const posAccount = { posAccount: true, loginOTP: true };
  return otpRefText
    ? { page: "/register_by_otp", argument: { username, otpRefText, ...posAccount } }
    : undefined;
}
