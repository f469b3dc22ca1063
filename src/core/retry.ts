import { isRetryableNetworkError } from "./http";
import { wait } from "./wait";

/** Milliseconds, give or take a quarter. */
const PAUSE = 400;
const RANDOM = 0.25;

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
