import { currentMember } from "../currentMember";
import { StorageManager } from "./StorageManager";

/**
 * The app's lasting state with a place for each member. What one leaves open waits there until they are back, whoever
 * uses the phone meanwhile.
 */
export const memberStorage = {
  /** Nothing where there is none, or none that can be read. */
  async find(key: string): Promise<unknown> {
    try {
      return JSON.parse(`${await StorageManager.getObjectByKey(placeOf(key))}`);
    } catch {
      return undefined;
    }
  },

  /** Keeps a value in the place of the one before. Nothing leaves none. */
  keep(key: string, value: unknown, member = currentMember()): void {
    const place = placeOf(key, member);
    if (value === undefined) void StorageManager.clearStorageByKey(place);
    else void StorageManager.setStorage(place, JSON.stringify(value));
  },
};

const placeOf = (key: string, member = currentMember()) => `${key}_${member ?? "guest"}`;
