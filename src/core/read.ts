type Holder<T> = new () => T;

const holders = new Map<Holder<unknown>, unknown>();

/** The app's one holder of a class, made when it is first read. It lives for the whole run. */
export function read<T>(holder: Holder<T>): T {
  if (!holders.has(holder)) holders.set(holder, new holder());
  return holders.get(holder) as T;
}

/** Puts a test's own holder in the place of the app's. */
export function provide<T>(holder: Holder<T>, instance: T): void {
  holders.set(holder, instance);
}
