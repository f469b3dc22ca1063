/*
 * Keeps the accounts in memory, starting from the samples. The lookups hand out the member itself
 * and not a copy, so what a caller changes on it stays changed.
 */
import { Tries } from "../sign-in/Tries";
import type { Member } from "./Member";
import { createSampleMembers } from "./sampleMembers";

/** Everybody who has an account with the chain. */
export class Members {
  private members = createSampleMembers();
  /**
   * Has to come after `members`, which it reads.
   */
  private lastId = Math.max(...this.members.map(({ id }) => id));
  private readonly removedPhones = new Set<string>();

  byPhone(phone: string): Member | undefined {
    return this.members.find(member => member.phone === phone);
  }

  byEmail(email: string): Member | undefined {
    // An empty address means none and is never found. Only the argument is put in lower case, so
    // addresses must be stored that way.
    return this.members.find(member => member.email !== "" && member.email === email.toLowerCase());
  }

  byUsername(username: string): Member | undefined {
    return this.members.find(member => member.username === username);
  }

  byCard(physicalCardId: string): Member | undefined {
    return this.members.find(member => member.physicalCardId === physicalCardId);
  }

  /**
   * Does not look for the phone among members or removed numbers; that is up to the caller. After
   * a highest id of 7, the new member is "zu8" with card "8800008".
   */
  add(phone: string): Member {
    this.lastId += 1;
    const id = this.lastId;
    const member: Member = {
      id,
      username: `zu${id}`,
      phone,
      email: "",
      firstName: "",
      lastName: "",
      gender: "",
      birthDate: "",
      province: "",
      district: "",
      ward: "",
      street: "",
      pinTries: new Tries(),
      answerTries: new Tries(),
      lastUsed: new Date(),
      cardNumber: `880000${id}`,
      isVerified: false,
      hasConsented: false,
      points: 0,
    };
    this.members.push(member);
    return member;
  }

  remove(member: Member) {
    this.members = this.members.filter(other => other !== member);
    // Keeps the number the member had at the end, not earlier ones.
    this.removedPhones.add(member.phone);
  }

  /** The number of a removed account cannot be registered again. */
  isRemoved(phone: string): boolean {
    return this.removedPhones.has(phone);
  }
}
