import type { Preference } from "../preferences";

/** What a test's device has stored. */
export const stored = new Map<string, Preference>();

export const preferences = {
  get: async (key: string) => stored.get(key),
  set: async (key: string, value: Preference) => void stored.set(key, value),
  remove: async (key: string) => void stored.delete(key),
};
