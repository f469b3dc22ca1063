/*
 * Answers preferences from a map in memory that tests can fill and inspect.
 */
import type { Preference } from "../preferences";

export const LAST_ANSWER = "last_answer_";

/** What a test's device has stored. */
export const stored = new Map<string, Preference>();

export const preferences = {
  get: async (key: string) => stored.get(key),
  has: async (key: string) => stored.has(key),
  async set(key: string, value: Preference | undefined) {
    // Setting undefined removes the key, so that has answers false afterwards.
    if (value === undefined) stored.delete(key);
    else stored.set(key, value);
    return true;
  },
  remove: async (key: string) => void stored.delete(key),
};
