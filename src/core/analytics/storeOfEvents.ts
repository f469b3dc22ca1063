import type { Store } from "~/model/store/Store";
import { currentStore } from "../currentStore";

/** The store that an event names: the current one, or the last one while the list loads again. */
export function storeOfEvents(): Store | undefined {
  return currentStore.findCurrentStore() ?? currentStore.lastCurrentStore;
}
