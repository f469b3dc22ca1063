import { settings } from "../settings";
import { StorageManager } from "./StorageManager";

/** What the back ends answered last, for pages that shall be full before they answer again. */
export const lastAnswers = {
  /** The answer that was kept under a name, where it holds for the same place. One that can't be read counts as none. */
  async find(name: string, place: string): Promise<unknown> {
    try {
      const kept = await StorageManager.getObjectByKey(keyOf(name));
      const [keptPlace, answer] = Array.isArray(kept) ? kept : [];
      return answer && keptPlace === versioned(place) ? JSON.parse(answer) : undefined;
    } catch {
      return undefined;
    }
  },

  keep(name: string, place: string, answer: unknown): Promise<void> {
    return StorageManager.setStorage(keyOf(name), [versioned(place), JSON.stringify(answer)]);
  },
};

const keyOf = (name: string) => `last_${name}`;

/** Another version of the app may read the answers into other records. */
const versioned = (place: string) => `${settings.version} ${place}`;
