import { runInAction } from "mobx";
import { type Answer, mapAnswer, type Refusal } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";
import type { SetupPINProps } from "~/views/sign-in/SetupPINView";
import { ECMProvider } from "../cart/ECMProvider";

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
  const { phoneNumber } = owner;
  navigator.preload("/setup_pin");
  const answer = await behindLoading(() =>
    owner.posAccount ? signInWithCode(owner, code) : checkRegistration(owner, code),
  );
  if ("refusal" in answer) return answer.refusal;
  const account = dataOrTell(answer);
  if (account) void navigator.push("/setup_pin", { phoneNumber, ...account });
  return undefined;
}

/** What the choice of the PIN has to know of the account. */
type Account = Omit<SetupPINProps, "phoneNumber">;

/** The account isn't complete without a PIN: until then its owner isn't signed in, and a restart forgets the token. */
async function signInWithCode({ username = "" }: CodeOwner, code: string): Promise<Answer<Account>> {
  const answer = await SignInRepository.getToken(username, code, { posAccount: true });
  return mapAnswer(answer, dataToken => {
    appAnalytics.logLoyaltyNewEventSystem("013.003", "input_OTP");
    goOnWith(dataToken.access_token);
    return { posAccount: true, username, dataToken };
  });
}

/** The guest's token may count no more once there is another one. That of a member who is signed in does. */
function goOnWith(token: string): void {
  const { isLogin, userStatus } = GlobalConfig;
  if (isLogin || !userStatus) return;
  runInAction(() => (GlobalConfig.userStatus = userStatus.withToken(token)));
  // The back end's cart is another one with it.
  read(ECMProvider).handOver();
}

async function checkRegistration(owner: CodeOwner, code: string): Promise<Answer<Account>> {
  const { phoneNumber, username, accountOver365 } = owner;
  const answer = accountOver365
    ? await RegistrationRepository.reActiveAccountVerify(username ?? "", code)
    : await RegistrationRepository.otpVerification(phoneNumber, code);
  return mapAnswer(answer, () => ({ username }));
}
