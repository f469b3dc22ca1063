import { Preferences } from "@capacitor/preferences";

export type Preference = string | number | boolean | string[];

/** The device's plain key-value store. It holds texts only, so every value is written as JSON. */
export const preferences = {
  /** A value that can't be read counts as none: nobody could do anything with it. */
  async get(key: string): Promise<Preference | undefined> {
    const { value } = await Preferences.get({ key });
    try {
      return value === null ? undefined : (JSON.parse(value) ?? undefined);
    } catch {
      return undefined;
    }
  },

  /** Whether anything is stored, readable or not. */
  async has(key: string): Promise<boolean> {
    return (await Preferences.get({ key })).value !== null;
  },

  /** Storing none removes the value. */
  async set(key: string, value: Preference | undefined): Promise<void> {
    if (value === undefined) return preferences.remove(key);
    await Preferences.set({ key, value: JSON.stringify(value) });
  },

  async remove(key: string): Promise<void> {
    await Preferences.remove({ key });
  },
};
