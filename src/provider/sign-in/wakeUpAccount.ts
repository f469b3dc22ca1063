import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";

/**
 * Sends a member whose account slept for a year the code that wakes it up. Gives the code's reference; whatever
 * stands in the way is shown.
 */
export async function wakeUpAccount(username: string): Promise<string | undefined> {
  const sent = dataOrTell(await behindLoading(() => RegistrationRepository.reActiveAccount(username)));
  return sent && (sent.otpRefText ?? "");
}
