import type { PopupSpam } from "~/model/home/PopupSpam";

/** What several features need to know of this run of the app. It starts anew with every start. */
export const thisRun = {
  /** Whether the release note was shown; a promotion pop-up then waits. */
  releaseNoteShown: false,
  /** How the store was chosen, for the registration's event: 1 by location, 2 without one, 0 not yet. */
  storeSelectionSource: 0,
  /** The member's user name after a sign-in, where none is stored. */
  fallbackUsername: undefined as string | undefined,
  /** Whether the home tab has been drawn. Pushes that are tapped earlier wait for it. */
  homeReady: false,
  /** Opens what the last tapped push or in-app message leads to, as long as that waits. */
  pendingPush: undefined as (() => unknown) | undefined,
  /** Whether this run has had its promotion pop-up, or a link in its place: then no other pops up. */
  alreadySpam: false,
  /** A promotion pop-up that gave way to the release note, until the home shell starts again. */
  pendingPopup: undefined as PopupSpam | undefined,
  /** The phone number of an account whose removal was asked for, while nobody knows whether it is gone. */
  leavingPhone: undefined as string | undefined,
  /** Whether the shopper's sign-out is under way. */
  isSigningOut: false,
  /** Whether the shopper went to another app to pay, and comes back with the order paid. */
  awaitingPaymentReturn: false,
};
