import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { Refusal } from "~/model/sign-in/signInAnswers";
import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { refusalOf } from "~/repository/sign-in/SignInRequests";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";
import { navigator } from "~/ui/navigator/Navigator";

/** Who was sent the code. */
export interface CodeOwner {
  phoneNumber: string;
  /** Of an account that there is already. */
  username?: string;
  /** The account was opened at the till. */
  posAccount?: boolean;
  /** The account slept for a year. */
  accountOver365?: boolean;
}

/** Lets the owner of a right code choose a PIN. Gives the back end's refusal, if that is what comes. */
export async function verifyCode(owner: CodeOwner, code: string): Promise<Refusal | undefined> {
  showLoading();
  navigator.preload("/setup_pin");
  const check = owner.posAccount ? signInWithCode(owner, code) : checkRegistration(owner, code);
  const answer = await check.finally(hideLoading);
  if (!answer || "errorMsg" in answer) return answer;
  void navigator.push("/setup_pin", { phoneNumber: owner.phoneNumber, ...answer });
  return undefined;
}

/** What the choice of the PIN has to know, a refusal, or nothing when the member has been told already. */
type Answer = Promise<object | Refusal | undefined>;

async function signInWithCode({ username = "" }: CodeOwner, code: string): Answer {
  const dataToken = await new SignInRepository().getToken(username, code, { posAccount: true });
  if (!dataToken || !("access_token" in dataToken)) return dataToken;
  appAnalytics.logLoyaltyNewEventSystem("013.003", "input_OTP");
  GlobalConfig.updateToken(dataToken.access_token);
  return { posAccount: true, dataToken };
}

async function checkRegistration(owner: CodeOwner, code: string): Answer {
  const { phoneNumber, username = "", accountOver365 } = owner;
  const repository = new RegistrationRepository();
  const { message } = accountOver365
    ? await repository.reActiveAccountVerify(username, code)
    : await repository.otpVerification(phoneNumber, code);
  if (message?.succeeded) return {};
  return message && { ...refusalOf(message), errorTitle: "" };
}
