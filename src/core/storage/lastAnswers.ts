import { LAST_ANSWER } from "~/platform/preferences";
import { settings } from "../settings";
import { EncrypStorageManager } from "./EncrypStorageManager";
import { StorageManager } from "./StorageManager";

interface Storage {
  getObjectByKey(key: string): Promise<unknown>;
  setStorage(key: string, value: string): Promise<boolean>;
  clearStorageByKey(key: string): Promise<void>;
}

const answersIn = (storage: Storage) => ({
  /** The answer that was kept under a name, where it holds for the same place. One that can't be read counts as none. */
  async find(name: string, place: string): Promise<unknown> {
    try {
      const [keptPlace, answer] = JSON.parse(`${await storage.getObjectByKey(keyOf(name))}`);
      return keptPlace === versioned(place) ? answer : undefined;
    } catch {
      return undefined;
    }
  },

  keep: (name: string, place: string, answer: unknown) =>
    storage.setStorage(keyOf(name), JSON.stringify([versioned(place), answer])),

  forget: (name: string) => storage.clearStorageByKey(keyOf(name)),
});

/** What the back ends answered last, for pages that shall be full before they answer again. */
export const lastAnswers = answersIn(StorageManager);

/** The same for what concerns a member. */
export const lastMemberAnswers = answersIn(EncrypStorageManager);

const keyOf = (name: string) => LAST_ANSWER + name;

/** Another version of the app may read the answers into other records. */
const versioned = (place: string) => `${settings.version} ${place}`;
