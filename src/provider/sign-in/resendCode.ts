import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";

interface Resend {
  /** Names the code that was sent. */
  otpRefText?: string;
  /** Whether the account takes no more codes; then none was sent. */
  isLocked: boolean;
}

/** Sends another code in place of an earlier one. Whatever stands in the way is shown. */
export async function resendCode(phoneNumber: string): Promise<Resend | undefined> {
  const answer = await behindLoading(() => RegistrationRepository.reSendOTP(phoneNumber));
  const sent = dataOrTell(answer);
  return sent ?? ("refusal" in answer && answer.refusal.isLocked ? { isLocked: true } : undefined);
}
