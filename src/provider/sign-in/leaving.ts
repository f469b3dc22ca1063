import { oncePerRun } from "~/core/read";

interface Leaving {
  /** Whether the shopper's sign-out is under way. */
  isSigningOut?: boolean;
  /** The phone number of an account whose removal was asked for, while nobody knows whether it is gone. */
  phone?: string;
}

/** How the member is about to leave the app. */
export const leaving = oncePerRun((): Leaving => ({}));
