import type { Member } from "../member/Member";

const VALID_MINUTES = 10;

/** The references by which a member who has just proved to be one may do something protected. */
export class Confirmations {
  private readonly issued = new Map<string, { member: Member; action: string; until: number }>();

  issue(member: Member, action = ""): string {
    const reference = crypto.randomUUID();
    this.issued.set(reference, { member, action, until: Date.now() + VALID_MINUTES * 60_000 });
    return reference;
  }

  accepts(reference: string | undefined, member: Member, action: string): boolean {
    const issued = this.issued.get(reference ?? "");
    return issued?.member === member && issued.action === action && Date.now() < issued.until;
  }
}
