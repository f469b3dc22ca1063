import { reaction } from "mobx";
import { GlobalConfig } from "./GlobalConfig";
import { untilRunEnds } from "./read";

/** Who is signed in; none for a guest. */
export function currentMember(): string | undefined {
  const member = GlobalConfig.userInfoLoyalty;
  return GlobalConfig.isLogin ? `${member?.customerId ?? member?.phone}` : undefined;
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
