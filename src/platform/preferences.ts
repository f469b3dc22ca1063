import { Preferences } from "@capacitor/preferences";

export type Preference = string | number | boolean | string[];

/** The device's plain key-value store. It holds texts only, so every value is written as JSON. */
export const preferences = {
  async get(key: string): Promise<Preference | undefined> {
    const { value } = await Preferences.get({ key });
    return value === null ? undefined : JSON.parse(value);
  },

  async set(key: string, value: Preference): Promise<void> {
    await Preferences.set({ key, value: JSON.stringify(value) });
  },

  async remove(key: string): Promise<void> {
    await Preferences.remove({ key });
  },
};
