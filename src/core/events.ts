import type { AccountFullInfo } from "~/model/account/AccountFullInfo";
import type { VoucherNotes } from "~/model/cart/ResponseCart";

type Listener<T> = (value: T) => unknown;

/**
 * Something that a low room announces and any room may listen to. Listeners run after the step that announced it,
 * in the order in which they subscribed; who subscribes later hears only what comes later.
 */
export class Announcement<T = void> {
  readonly #listeners = new Set<Listener<T>>();

  /** Returns how to stop listening. */
  listen(listener: Listener<T>): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  /** Resolves when every listener is done. A listener that fails is reported and stops no other. */
  async announce(value: T): Promise<void> {
    const listeners = [...this.#listeners];
    await Promise.resolve();
    await Promise.all(
      listeners.map(async listener => {
        try {
          await listener(value);
        } catch (error) {
          reportError(error);
        }
      }),
    );
  }
}

export const events = {
  /** A store became current, or the store list was loaded again. The value is the store's id. */
  storeChanged: new Announcement<number>(),
  /** The app's language was changed. The value is its code. */
  languageChanged: new Announcement<string>(),
  /** What the shop has stored of the member was loaded for a promotion that may depend on it. None where that failed. */
  memberInformationLoaded: new Announcement<AccountFullInfo | undefined>(),
  /** The back end has refused what was changed in the cart: the key of why, and what more it tells of a voucher. */
  cartRefused: new Announcement<{ message: string; voucherNotes?: VoucherNotes }>(),
  /** The loyalty back end says that it is off. */
  serviceOff: new Announcement(),
  /** The back end no longer accepts the signed-in member's token. */
  unauthorised: new Announcement(),
};
