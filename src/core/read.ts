/** A run of the app lasts until it is closed, or its page loaded anew: only tests end one, and begin another. */

type Holder<T> = new () => T;

const holders = new Map<Holder<unknown>, unknown>();
const stops = new Set<() => void>();
let run = Symbol();

/** The app's one holder of a class, made when it is first read. It lives for the whole run. */
export function read<T>(holder: Holder<T>): T {
  if (!holders.has(holder)) holders.set(holder, new holder());
  return holders.get(holder) as T;
}

/** Takes how to stop what a holder follows, which would otherwise live on when the run has ended. */
export function untilRunEnds(...following: (() => void)[]): void {
  for (const stop of following) stops.add(stop);
}

/** What a module keeps or begins for itself: made when it is first asked for, and again in the next run. */
export function oncePerRun<T>(make: () => T): () => T {
  class Memory {
    readonly value = make();
  }
  return () => read(Memory).value;
}

/** Waits for something. Where the run ends before, whoever waits never goes on. */
export function inThisRun<T>(promise: Promise<T>): Promise<T> {
  const start = run;
  return new Promise((resolve, reject) => {
    promise.then(value => run === start && resolve(value), reject);
  });
}

/** Ends a test's run of the app: all holders are made anew, and none of before follows what happens. */
export function endRun(): void {
  run = Symbol();
  for (const stop of stops) stop();
  stops.clear();
  holders.clear();
}

/** Puts a test's own holder in the place of the app's. */
export function provide<T>(holder: Holder<T>, instance: T): void {
  holders.set(holder, instance);
}
