import type { Member } from "../member/Member";
import { type ProgrammeVoucher, programmeVouchers } from "./vouchers";

/** What a member has: the shop's vouchers by their ids, and those of the programme. */
interface Wallet {
  saved: Set<number>;
  issued: ProgrammeVoucher[];
}

export class Wallets {
  private readonly wallets = new Map<Member, Wallet>();

  /** Everybody begins with a few. */
  of(member: Member): Wallet {
    const wallet = this.wallets.get(member) ?? { saved: new Set([1]), issued: [...programmeVouchers] };
    this.wallets.set(member, wallet);
    return wallet;
  }

  countOf(member: Member): number {
    const { saved, issued } = this.of(member);
    return saved.size + issued.length;
  }
}
