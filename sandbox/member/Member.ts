import type { Tries } from "../sign-in/Tries";

export interface Member {
  id: number;
  username: string;
  phone: string;
  email: string;
  /** The member has typed the address, and not proved yet that it is theirs. */
  isEmailUnconfirmed?: boolean;
  firstName: string;
  lastName: string;
  gender: "male" | "female" | "other" | "";
  /** As "1990-05-07", or empty. */
  birthDate: string;
  province: string;
  district: string;
  ward: string;
  street: string;
  /** Somebody known only at the till has none yet and signs in with a one-time code. */
  pin?: string;
  pinTries: Tries;
  securityQuestion?: { id: string; answer: string };
  answerTries: Tries;
  lastUsed: Date;
  /** The store that the member shops in. */
  storeId?: number;
  lastOrderStoreId?: number;
  cardNumber: string;
  /** The card in the member's purse; receipts are kept under it. */
  physicalCardId?: string;
  isVerified: boolean;
  hasConsented: boolean;
  business?: { type: string; address: string; authorizer: string };
  points: number;
}
