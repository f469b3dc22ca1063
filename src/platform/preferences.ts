import { Preferences } from "@capacitor/preferences";

export type Preference = string | number | boolean | string[];

/** Stands in the names of what the back ends have answered last. */
export const LAST_ANSWER = "last_answer_";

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

  /** Storing none removes the value. False where there is no room for it: most of the app goes on without. */
  async set(key: string, value: Preference | undefined): Promise<boolean> {
    const store = () => Preferences.set({ key, value: JSON.stringify(value) });
    try {
      if (value === undefined) await preferences.remove(key);
      else await store().catch(() => makeRoom().then(store));
      return true;
    } catch (error) {
      if (!isFull) reportError(error);
      isFull = true;
      return false;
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

/** Removes what the back ends can be asked for again. */
async function makeRoom(): Promise<void> {
  const { keys } = await Preferences.keys();
  for (const key of keys.filter(key => key.includes(LAST_ANSWER))) await preferences.remove(key);
}
