import { currentCustomer } from "./currentMember";
import { GlobalConfig } from "./GlobalConfig";

/**
 * What data depends on. That of a "member" depends on who is signed in, if anybody; "members-only" data isn't even
 * asked for while nobody is.
 */
export type Bond = "store" | "language" | "member" | "members-only";

const places: Record<Bond, () => string> = {
  store: () => `${GlobalConfig.storeId}`,
  language: () => GlobalConfig.languageCode,
  member: currentCustomer,
  "members-only": currentCustomer,
};

/** Where data with these bonds belongs now: at another place it is another one's. */
export const placeOf = (bonds: readonly Bond[]) => bonds.map(bond => places[bond]()).join(" ");
