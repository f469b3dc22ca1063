import type { Answer } from "~/core/Answer";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { IdentityRepository } from "~/repository/profile/IdentityRepository";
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
      answerOrProfile(
        IdentityRepository.changePhoneVerification(phone, code),
        member => member.phone === phone,
      ),
  },
  emailChange: {
    send: IdentityRepository.changeEmailRequest,
    check: (email, code) =>
      answerOrProfile(IdentityRepository.changeEmailVerification(email, code), hasConfirmed(email)),
  },
  emailAdd: {
    send: IdentityRepository.addEmail,
    check: (email, code) =>
      answerOrProfile(IdentityRepository.addEmailVerification(email, code), hasConfirmed(email)),
  },
  removeAccount: {
    send: IdentityRepository.removeAccountRequest,
    check: (_, code) => IdentityRepository.removeAccountVerification(code),
  },
};

/** Sends the first code, and gives its reference. Whatever stands in the way is shown. */
export async function sendIdentityCode(type: VerifyOtpType, target: string): Promise<string | undefined> {
  return dataOrTell(await behindLoading(() => identityCodes[type].send(target)));
}

const hasConfirmed = (address: string) => (member: UserInfoLoyalty) =>
  member.emailConfirmed === true && member.email?.toLowerCase() === address.toLowerCase();

/** What comes of a code. Where the answer gets lost, the profile tells whether the change was made. */
async function answerOrProfile(
  request: Promise<Answer<true>>,
  isMade: (member: UserInfoLoyalty) => boolean,
): Promise<Answer<true>> {
  const answer = await request;
  const isLost = "failure" in answer && answer.failure !== "";
  const member = isLost ? await MemberRepository.getUserProfile() : undefined;
  return member && isMade(member) ? { data: true } : answer;
}
