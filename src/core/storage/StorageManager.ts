import { type Preference, preferences } from "~/platform/preferences";

const PREFIX = "zuvemo_";

/** The app's small lasting state. Each feature owns its keys. */
export const StorageManager = {
  setStorage: (key: string, value: Preference | undefined) => preferences.set(PREFIX + key, value),
  getObjectByKey: (key: string) => preferences.get(PREFIX + key),
  checkHasKey: (key: string) => preferences.has(PREFIX + key),
  clearStorageByKey: (key: string) => preferences.remove(PREFIX + key),
};
