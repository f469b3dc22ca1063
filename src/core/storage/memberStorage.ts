import { currentMember } from "../currentMember";
import { EncrypStorageManager } from "./EncrypStorageManager";

/**
 * The app's lasting state with a place for each member. What one leaves open waits there until they are back, whoever
 * uses the phone meanwhile.
 */
export const memberStorage = {
  /** Nothing where there is none, or none that can be read. */
  async find(key: string): Promise<unknown> {
    try {
      return JSON.parse(`${await EncrypStorageManager.getObjectByKey(placeOf(key))}`);
    } catch {
      return undefined;
    }
  },

  /**
   * Keeps a value in the place of the one before. Nothing leaves none. False where there is no room for it: what hangs on
   * it had better not begin.
   */
  async keep(key: string, value: unknown, member = currentMember()): Promise<boolean> {
    const place = placeOf(key, member);
    if (value !== undefined) return EncrypStorageManager.setStorage(place, JSON.stringify(value));
    await EncrypStorageManager.clearStorageByKey(place);
    return true;
  },
};

const placeOf = (key: string, member = currentMember()) => `${key}_${member ?? "guest"}`;
