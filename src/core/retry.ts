import { isRetryableNetworkError } from "./http";
import { wait } from "./wait";

const ATTEMPTS = 2;
const DELAY = 200;
const RANDOM = 0.25;
const LONGEST = 30_000;

/** Runs the task, and once more after a short pause when the network failed it. */
export async function retry<T>(task: () => Promise<T>): Promise<T> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await task();
    } catch (error) {
      if (attempt >= ATTEMPTS || !isRetryableNetworkError(error)) throw error;
      const spread = 1 + RANDOM * (Math.random() * 2 - 1);
      await wait(Math.min(DELAY * 2 ** attempt * spread, LONGEST));
    }
  }
}
