import type { Refusal } from "~/core/Answer";
import type { SecurityQuestion } from "~/model/sign-in/SecurityQuestion";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { RegistrationRepository } from "~/repository/sign-in/RegistrationRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading, LEFT, untilLeft } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";
import { forgottenUsername } from "./forgottenUsername";

interface Proof {
  securityQuestion: string;
  securityAnswer: string;
}

/**
 * None when they can't be had: the member has been told, or didn't want to wait. Whom a link led here may not be known
 * yet, and gives the phone number first, before there is anything to choose from.
 */
export async function loadSecurityQuestions(knownUsername?: string): Promise<SecurityQuestion[] | undefined> {
  if (!(await forgottenUsername(knownUsername))) {
    void navigator.replace("/sign_in");
    return [];
  }
  const answer = await untilLeft(RegistrationRepository.getSecurityQuestionList);
  return answer === LEFT ? undefined : dataOrTell(answer);
}

/** The right answer to the member's question opens the page for a new PIN. Gives the refusal of any other. */
export async function recoverByQuestion(proof: Proof, knownUsername?: string): Promise<Refusal | undefined> {
  navigator.preload("/reset_pin");
  const username = await forgottenUsername(knownUsername);
  const answer = await behindLoading(() =>
    PinRepository.pinResetRequestBySecurityQuestion({ username, ...proof }),
  );
  if ("refusal" in answer) return answer.refusal;
  const pinResetRequestCode = dataOrTell(answer);
  if (pinResetRequestCode) void navigator.replace("/reset_pin", { pinResetRequestCode, username });
  return undefined;
}

/** Has a way to a new PIN sent to the member's e-mail address. True when that is done; a refusal is shown. */
export async function recoverByEmail(knownUsername?: string): Promise<boolean> {
  const answer = await behindLoading(async () =>
    PinRepository.pinResetRequestByEmail(await forgottenUsername(knownUsername)),
  );
  return dataOrTell(answer) === true;
}
