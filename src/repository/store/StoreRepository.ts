import { GlobalConfig } from "~/core/GlobalConfig";
import { http } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { JSON_TYPE, mainApi } from "~/core/mainApi";
import { EncrypStorageManager } from "~/core/storage/EncrypStorageManager";
import { LatestOrderStore } from "~/model/store/LatestOrderStore";
import { Store } from "~/model/store/Store";

const KEY = "listStore";
/** The stored answer's language. */
const LANGUAGE = "listStoreLanguage";

/** How long the start-up waits for one answer. */
const PATIENCE = 20_000;

export const StoreRepository = {
  /** The chain's stores in the app's language. The answer is kept for the next start. */
  async fetchListStore(): Promise<Store[] | undefined> {
    const language = GlobalConfig.languageCode;
    try {
      const answer = await http.get(GlobalConfig.getAPIUrl("/store/get-list-store"), { timeout: PATIENCE });
      if (answer.status !== 200) return undefined;
      const stores = readStores(answer.body);
      void keep(answer.body, language);
      return stores;
    } catch {
      return undefined;
    }
  },

  /** The stores as last kept; none when they are in another language or can't be read. */
  async savedListStore(): Promise<Store[] | undefined> {
    try {
      const [body, language] = await Promise.all([KEY, LANGUAGE].map(EncrypStorageManager.getObjectByKey));
      return body && language === GlobalConfig.languageCode ? readStores(body) : undefined;
    } catch {
      return undefined;
    }
  },

  async getLatestOrderStore(): Promise<LatestOrderStore | undefined> {
    try {
      const answer = await http.get(GlobalConfig.getAPIUrl("/order2/store-last-order"), {
        timeout: PATIENCE,
      });
      return answer.status === 200 ? new LatestOrderStore(JsonReader.parse(answer.body)) : undefined;
    } catch {
      return undefined;
    }
  },

  /** Tells the back end in which store the shopper is now. */
  async saveStoreToCustomer(): Promise<void> {
    const body = { storeID: GlobalConfig.storeId };
    await mainApi.post("/store/save-store-to-customer", body, () => true, { headers: JSON_TYPE });
  },
};

/** The language is written last: an answer without it counts as none. */
async function keep(body: string, language: string): Promise<void> {
  await EncrypStorageManager.clearStorageByKey(LANGUAGE);
  await EncrypStorageManager.setStorage(KEY, body);
  await EncrypStorageManager.setStorage(LANGUAGE, language);
}

function readStores(body: string): Store[] {
  return JsonReader.parse(body).list("message", json => new Store(json));
}
