/** What several features need to know of this run of the app. It starts anew with every start. */
export const thisRun = {
  /** Whether the release note was shown; a promotion pop-up then waits. */
  releaseNoteShown: false,
  /** How the store was chosen, for the registration's event: 1 by location, 2 without one, 0 not yet. */
  storeSelectionSource: 0,
  /** The member's user name after a sign-in, where none is stored. */
  fallbackUsername: undefined as string | undefined,
  /** Whether the pending deep link has opened its screen. */
  deeplinkConsumed: false,
  /** Whether the shopper went to another app to pay, and comes back with the order paid. */
  awaitingPaymentReturn: false,
};
