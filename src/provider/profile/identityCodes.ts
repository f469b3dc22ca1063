import { type Answer, isLost, madeOrNot } from "~/core/Answer";
import { leaving } from "~/provider/sign-in/leaving";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { IdentityRepository } from "~/repository/profile/IdentityRepository";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";

/** What a one-time code confirms: another phone number, another address, the first or the current one, or the end. */
export type VerifyOtpType = "phone" | "emailChange" | "emailAdd" | "removeAccount";

interface CodeRequests {
  /** Gives the reference that names the code. */
  send: (target: string) => Promise<Answer<string>>;
  check: (target: string, code: string) => Promise<Answer<true>>;
}

/** The requests that send a code, and that take it. The target is the phone number or the address that it goes to. */
export const identityCodes: Record<VerifyOtpType, CodeRequests> = {
  phone: {
    send: IdentityRepository.changePhoneRequest,
    check: (phone, code) =>
      madeOrNot(IdentityRepository.changePhoneVerification(phone, code), () => hasPhone(phone)),
  },
  emailChange: {
    send: IdentityRepository.changeEmailRequest,
    check: (email, code) =>
      madeOrNot(IdentityRepository.changeEmailVerification(email, code), () => hasEmail(email)),
  },
  emailAdd: {
    send: IdentityRepository.addEmail,
    check: (email, code) =>
      madeOrNot(IdentityRepository.addEmailVerification(email, code), () => hasEmail(email)),
  },
  removeAccount: {
    send: IdentityRepository.removeAccountRequest,
    check: removeAccount,
  },
};

/** As long as nobody knows whether the account is gone, what the member does next may tell. */
async function removeAccount(phone: string, code: string): Promise<Answer<true>> {
  leaving().phone = phone;
  const removing = IdentityRepository.removeAccountVerification(code);
  const answer = await madeOrNot(removing, () => SignInRepository.isAccountGone(phone));
  if (!isLost(answer)) leaving().phone = undefined;
  return answer;
}

/** Sends the first code, and gives its reference. Whatever stands in the way is shown. */
export async function sendIdentityCode(type: VerifyOtpType, target: string): Promise<string | undefined> {
  return dataOrTell(await behindLoading(() => identityCodes[type].send(target)));
}

/** Whether this is the member's phone number by now. */
async function hasPhone(phone: string): Promise<boolean> {
  return (await MemberRepository.getUserProfile())?.phone === phone;
}

/** Whether this is the member's confirmed address by now. */
async function hasEmail(address: string): Promise<boolean> {
  const { email, emailConfirmed } = (await MemberRepository.getUserProfile()) ?? {};
  return emailConfirmed === true && email?.toLowerCase() === address.toLowerCase();
}
