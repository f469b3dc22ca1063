import { action, makeObservable, observable } from "mobx";
import { onLeave, onResume } from "~/platform/app";
import { inThisRun, untilRunEnds } from "./read";
import { byStoreClocks } from "./storeTime";
import { wait } from "./wait";

const HOUR = 60 * 60_000;
/** Milliseconds after which a phone that was woken up has its connection, and who looks at what failed looks again. */
const AWAKE = 5000;

/** The times for which the shopper was away from the app. */
export class Absences {
  /** How many have ended. */
  count = 0;
  /** How many of them were long: what was loaded before the last one is out of date. */
  long = 0;
  private begun = Date.now();

  constructor() {
    makeObservable(this, { count: observable, long: observable, end: action });
    untilRunEnds(
      onLeave(() => (this.begun = Date.now())),
      onResume(() => this.end()),
    );
  }

  /** One is long after more than an hour, or on another day. */
  end(): void {
    this.count++;
    const { begun } = this;
    const isOnSameDay = byStoreClocks().getUTCDate() === byStoreClocks(begun).getUTCDate();
    if (Date.now() - begun <= HOUR && isOnSameDay) return;
    this.long++;
    void inThisRun(wait(AWAKE)).then(action(() => this.count++));
  }
}
