import { isRetryableNetworkError, NetworkError } from "./http";
import { wait } from "./wait";

/** Milliseconds, give or take a quarter. */
const PAUSE = 400;
const RANDOM = 0.25;
/** Milliseconds after which code is asked for again: a browser's connection may be gone for a while. */
const CODE_PAUSES = [1000, 5000, 20_000, 60_000, 300_000];

/** Runs the task, and again after each pause when the network failed it: once, unless more pauses are given. */
export async function retry<T>(task: () => Promise<T>, pauses = [PAUSE]): Promise<T> {
  for (const pause of pauses) {
    try {
      return await task();
    } catch (error) {
      if (!isRetryableNetworkError(error)) throw error;
      await wait(pause * (1 + RANDOM * (Math.random() * 2 - 1)));
    }
  }
  return task();
}

/** Loads code that the app can't do without, though nobody waits for it. */
export function loadCode<T>(load: () => Promise<T>): Promise<T> {
  const loadOnce = () =>
    load().catch(error => {
      throw new NetworkError(`${error}`);
    });
  return retry(loadOnce, CODE_PAUSES);
}
