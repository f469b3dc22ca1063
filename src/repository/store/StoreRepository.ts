import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { EncrypStorageManager } from "~/core/storage/EncrypStorageManager";
import { type LatestOrderStore, readLatestOrderStore } from "~/model/store/LatestOrderStore";
import { readStoreServices, type StoreServices } from "~/model/store/Services";
import { readStore, type Store } from "~/model/store/Store";

const KEY = "listStore";
/** The stored answer's language. */
const LANGUAGE = "listStoreLanguage";

const PATIENCE = 60_000;

const NOTHING = new JsonReader({ service: [], brands: [] });

export const StoreRepository = {
  /** The chain's stores in the app's language. The answer is kept for the next start. */
  fetchListStore(): Promise<Store[] | undefined> {
    const language = GlobalConfig.languageCode;
    const read = (answer: JsonReader) => {
      const stores = readStores(answer);
      void keep(JSON.stringify(answer.all), language);
      return stores;
    };
    return mainApi.get("/store/get-list-store", read, { anyStatus: true });
  },

  /** The stores as last kept; none when they are in another language or can't be read. */
  async savedListStore(): Promise<Store[] | undefined> {
    try {
      const [body, language] = await Promise.all([KEY, LANGUAGE].map(EncrypStorageManager.getObjectByKey));
      return body && language === GlobalConfig.languageCode ? readStores(JsonReader.parse(body)) : undefined;
    } catch {
      return undefined;
    }
  },

  /** What the current store offers besides its goods. */
  fetchServices(): Promise<StoreServices | undefined> {
    return mainApi.post(
      "/store/get-service-by-store",
      GlobalConfig.storeMap,
      // A store without any has an empty message: a text, or a list.
      answer => readStoreServices([answer.value("message")].flat()[0] ? answer.object("message") : NOTHING),
      { as: "form", timeout: PATIENCE },
    );
  },

  getLatestOrderStore(): Promise<LatestOrderStore | undefined> {
    return mainApi.get("/order2/store-last-order", readLatestOrderStore, { anyStatus: true });
  },

  /** Tells the back end in which store the shopper is now. */
  async saveStoreToCustomer(): Promise<void> {
    const body = { storeID: GlobalConfig.storeId };
    await mainApi.post("/store/save-store-to-customer", body, () => true, { as: "json" });
  },
};

/** The language is written last: an answer without it counts as none. */
async function keep(body: string, language: string): Promise<void> {
  await EncrypStorageManager.clearStorageByKey(LANGUAGE);
  await EncrypStorageManager.setStorage(KEY, body);
  await EncrypStorageManager.setStorage(LANGUAGE, language);
}

function readStores(answer: JsonReader): Store[] {
  return answer.list("message", readStore);
}
