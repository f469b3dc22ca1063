import { Preferences } from "@capacitor/preferences";

export type Preference = string | number | boolean | string[];

/** Whether there was no room for a value. That is told once. */
let isFull = false;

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

  /** Storing none removes the value. Where there is no room for it, the app goes on without. */
  async set(key: string, value: Preference | undefined): Promise<void> {
    if (value === undefined) return preferences.remove(key);
    try {
      await Preferences.set({ key, value: JSON.stringify(value) });
    } catch (error) {
      if (!isFull) reportError(error);
      isFull = true;
    }
  },

  async remove(key: string): Promise<void> {
    await Preferences.remove({ key });
  },

  /** Runs the listener when another window of the browser removes a value. On a phone there is none. */
  onRemovedElsewhere(key: string, listener: () => void): void {
    addEventListener("storage", change => {
      if (change.key === `CapacitorStorage.${key}` && change.newValue === null) listener();
    });
  },
};
