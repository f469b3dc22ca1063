import type { Preference } from "../preferences";

/** What a test's device has stored. */
export const stored = new Map<string, Preference>();

export const preferences = {
  get: async (key: string) => stored.get(key),
  has: async (key: string) => stored.has(key),
  set: async (key: string, value: Preference | undefined) =>
    void (value === undefined ? stored.delete(key) : stored.set(key, value)),
  remove: async (key: string) => void stored.delete(key),
};
