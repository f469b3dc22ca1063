import { type Answer, isLost, lost, madeOrNot } from "~/core/Answer";
import { PinRepository } from "~/repository/sign-in/PinRepository";

/** Gives the member another PIN, in as many tries as it takes. */
export class PinChange {
  /** The PINs of the tries whose answers got lost: one of them may count by now. */
  private readonly tried = new Set<string>();

  constructor(public oldPin: string) {}

  async to(newPin: string): Promise<Answer<true>> {
    const { oldPin, tried } = this;
    // The old one goes first: as long as it is right, this costs none of the tries.
    const isMade = async () => (await isRight(oldPin)) === false && isRight(newPin);
    const answer = await madeOrNot(PinRepository.changePIN({ oldPin, newPin }), isMade);
    if (isLost(answer)) tried.add(newPin);
    if (!("refusal" in answer)) return answer;
    for (const pin of tried) {
      const isCurrent = await isRight(pin);
      if (isCurrent === undefined) return lost();
      tried.delete(pin);
      if (!isCurrent) continue;
      this.oldPin = pin;
      return pin === newPin ? { data: true } : this.to(newPin);
    }
    return answer;
  }
}

/** Nothing where nobody knows. */
async function isRight(pin: string): Promise<boolean | undefined> {
  const answer = await PinRepository.verifyPin(pin);
  return "failure" in answer ? undefined : "data" in answer;
}
