import { computed, makeObservable, observable, observableRef } from "mobx";
import type { ReactNode } from "react";
import type { PageName } from "~/views/pages";

export type Kind = "page" | "dialog" | "sheet";

export interface OverlayOptions {
  kind?: "dialog" | "sheet";
  /** Whether a tap beside it closes it. It does with a sheet, unless told otherwise. */
  tapOutside?: boolean;
  /** Whether the back button closes it. It never goes past it. */
  back?: boolean;
  /** The colour over what lies below. */
  barrier?: string;
  /** What assistive technology calls it. */
  label?: string;
}

/** Entering until it is drawn and its transition is over; a replaced entry stays in sight until then. */
type State = "entering" | "settled" | "closing" | "replaced";

export interface Fault {
  error: unknown;
  loadAgain: () => Promise<void>;
  /** Whether that was tried before. */
  isOld: boolean;
}

/** A page, dialog or sheet on the stack. */
export class Entry {
  state: State = "entering";
  /** What it shows; nothing while the page's code is still loading. */
  view: ReactNode;
  /** Why the page's code couldn't be had, and how to try once more. */
  fault?: Fault;
  /** What a page calls itself. */
  title = "";
  /** Asked before the back button closes it; true when that is all that should happen. */
  onBack?: () => boolean;
  /** Leaves what the shopper hasn't finished on a page, once they have agreed. False when they stay. */
  leave?: () => Promise<boolean>;
  /** What it was opened in the place of, as long as that is in sight. */
  replaces: Entry[] = [];
  /** Whether a page lay over it when it was closed or replaced. It then isn't drawn for its last moments. */
  wasCovered = false;
  name?: PageName = undefined;
  /** What a page was opened with. */
  argument?: object;
  options: OverlayOptions = {};
  /** Opens what a guest wanted who got this sign-in instead. It goes with the page, if nobody signs in there. */
  wanted?: () => unknown;
  /** Hands its result to who opened it. */
  finish!: (result?: unknown) => void;
  readonly result = new Promise<unknown>(resolve => {
    this.finish = resolve;
  });

  constructor(
    readonly id: number,
    readonly kind: Kind,
    view: ReactNode,
    /** Whether it takes the place of others at once, without a transition. */
    readonly isInPlace: boolean,
  ) {
    this.view = view;
    makeObservable(this, {
      state: observable,
      name: observable,
      view: observableRef,
      fault: observableRef,
      title: observable,
      isOpen: computed,
    });
  }

  get isOpen(): boolean {
    return this.state === "entering" || this.state === "settled";
  }
}
