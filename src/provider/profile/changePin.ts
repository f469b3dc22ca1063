import { type Answer, madeOrNot } from "~/core/Answer";
import { PinRepository } from "~/repository/sign-in/PinRepository";

/** Gives the member another PIN. */
export function changePin(oldPin: string, newPin: string): Promise<Answer<true>> {
  // The old one goes first: as long as it is right, this costs none of the tries.
  const isMade = async () => !(await isRight(oldPin)) && (await isRight(newPin));
  return madeOrNot(PinRepository.changePIN({ oldPin, newPin }), isMade);
}

const isRight = async (pin: string) => "data" in (await PinRepository.verifyPin(pin));
