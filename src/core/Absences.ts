import { action, makeObservable, observable } from "mobx";
import { byStoreClocks } from "./storeTime";

const HOUR = 60 * 60_000;

/** The times for which the shopper was away from the app. */
export class Absences {
  /** How many were long: what was loaded before the last of them is out of date. */
  long = 0;
  private begun = Date.now();

  constructor() {
    makeObservable(this, { long: observable, end: action });
  }

  begin(): void {
    this.begun = Date.now();
  }

  /** Gives whether it was a long one: more than an hour, or until another day. */
  end(): boolean {
    const { begun } = this;
    const isLong =
      Date.now() - begun > HOUR || byStoreClocks().getUTCDate() !== byStoreClocks(begun).getUTCDate();
    if (isLong) this.long++;
    return isLong;
  }
}
