import type { Answer } from "~/core/Answer";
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
    check: IdentityRepository.changePhoneVerification,
  },
  emailChange: {
    send: IdentityRepository.changeEmailRequest,
    check: IdentityRepository.changeEmailVerification,
  },
  emailAdd: {
    send: IdentityRepository.addEmail,
    check: IdentityRepository.addEmailVerification,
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
