/*
 * Has the back end check a one-time code behind the loading dialog, then either moves on or shows
 * why it can't. Both outcomes travel as one value: a function to run, or the key of a text. It is
 * acted on only after behindLoading has resolved. An accepted code goes through signIn first, and
 * finishShopLogin then picks the way on.
 */
import { dataOf } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { UserInfo } from "~/model/account/UserInfo";
import type { LoginFrom } from "~/model/sign-in/LoginFrom";
import { codeRefusals } from "~/model/sign-in/ShopCodeAnswer";
import { connection } from "~/platform/network";
import { AccountRepository } from "~/repository/account/AccountRepository";
import { LumoRepository } from "~/repository/sign-in/LumoRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { finishShopLogin } from "./finishShopLogin";
import { leaveRemovedAccount } from "./leaveRemovedAccount";
import { onLoginFinish } from "./onLoginFinish";
import { RegisterPhoneController } from "./RegisterPhoneController";

const FAILURE = "lx_info_some_thing_went_wrong";
/**
 * The one value of accountRemoved that leads to the page for a removed account.
 */
const REMOVED = 2;

/** Signs the customer in with a code of the shop's login, and leads on. Gives what stands in the way, if anything. */
export async function signInWithShopCode(otp: string, from: LoginFrom): Promise<string | undefined> {
  // The catch sits inside the task, so an error thrown by check becomes a key too and ends in the
  // snack bar.
  const next = await behindLoading(
    () =>
      check(otp, from).catch(error => {
        reportError(error);
        return FAILURE;
      }),
    text("lx_verified"),
  );
  if (typeof next === "function") {
    next();
    return undefined;
  }
  const refusal = text(next);
  AppSnackBar.showFlushbar(refusal);
  return refusal;
}

/** Gives the way on, or the key of why there is none. */
async function check(otp: string, from: LoginFrom): Promise<string | (() => unknown)> {
  if ((await connection()) === "none") return "lx_er_check_your_internet";
  const controller = read(RegisterPhoneController);
  const answer = await LumoRepository.validateOTP(otp, controller.phone, from === "deleteAccount");
  // The controller's own key comes first, then the one listed for this refusal, and the general
  // one if both are missing.
  if ("refusal" in answer) return controller.codeRefused() ?? codeRefusals[answer.refusal] ?? FAILURE;
  if ("data" in answer) controller.codeTaken();
  // If dataOf gives nothing, the empty object leaves each field undefined, and the check of
  // success below ends in FAILURE.
  const { success, data: customer, accountRemoved } = dataOf(answer) ?? {};
  // Comes before the check of success, so a removed account needs neither success nor a token to
  // get here.
  if (accountRemoved === REMOVED) {
    await leaveRemovedAccount();
    return () => navigator.replace("/remove-account-success");
  }
  if (!success || !customer?.accessToken) return FAILURE;
  await signIn(customer);
  return finishShopLogin(customer, from);
}

async function signIn(customer: UserInfo): Promise<void> {
  appAnalytics.logAccountStatus("login");
  appAnalytics.logAccountRegister("verifiedotp_registration", "verifiedotp_registration");
  await onLoginFinish(customer);
  appAnalytics.initForSetCustomerId();
  // It was ticked with the phone number. What the back end has taken isn't asked for again.
  if (GlobalConfig.appInfo?.showConsent) {
    const isTaken = await AccountRepository.updateConsent(customer.finishedMobileLoginFlow);
    // A falsy answer leaves the local consent as it was.
    if (isTaken) GlobalConfig.setConsent(true);
  }
}
