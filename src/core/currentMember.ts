import { reaction } from "mobx";
import { GlobalConfig } from "./GlobalConfig";
import { untilRunEnds } from "./read";

/** Who is signed in; none for a guest. */
export function currentMember(): string | undefined {
  const member = GlobalConfig.userInfoLoyalty;
  return GlobalConfig.isLogin ? `${member?.customerId ?? member?.phone}` : undefined;
}

/** Tells, as often as it is asked, whether the same member is still signed in, or still nobody. */
export function sameMember(): () => boolean {
  const member = currentMember();
  return () => member === currentMember();
}

/** Somebody else is signed in than the one who has asked. */
export class OtherMember extends Error {
  override name = "OtherMember";
}

/**
 * An answer belongs to whom it was asked for, and nobody else's token goes with the same request: it fails as soon as
 * another member is signed in.
 */
export function forThisMember<T>(ask: () => Promise<T>): () => Promise<T> {
  const isSame = sameMember();
  const check = () => {
    if (!isSame()) throw new OtherMember();
  };
  return async () => {
    check();
    return ask().finally(check);
  };
}

/**
 * Whom the back ends answer: the answer to another one is of no use. Another token is another customer, also where the
 * shop's login brought it.
 */
export function currentCustomer(): string {
  return `${currentMember()}/${GlobalConfig.userStatus?.token}`;
}

/** Runs each time the signed-in member is gone: what a holder keeps of one must not show to the next. */
export function onSignOut(forget: () => void): void {
  untilRunEnds(reaction(currentMember, (_, before) => before !== undefined && forget()));
}
