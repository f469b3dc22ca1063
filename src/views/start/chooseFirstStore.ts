import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { thisRun } from "~/core/thisRun";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";
import { ListStore } from "~/provider/store/ListStore";
import { StoreRepository } from "~/repository/store/StoreRepository";
import { navigator } from "~/ui/navigator/Navigator";

/** Whether the app has reached its first page before. */
export const FIRST_OPEN = "first_time_open";
const PICKER = "/choose-store-on-launch";
const BEFORE_THE_SHOP = ["/", "/welcome", PICKER];

/** The nearest store; without a location that of the last order; else the shopper picks one. */
export async function chooseFirstStore(): Promise<void> {
  const id = await findFirstStore();
  if (id === undefined) return void navigator.push(PICKER, { callback: chooseStoreCallBack });
  read(ChooseStoreProvider).chooseStore(id);
  await read(ListStore).saveStoreID(id);
  await chooseStoreCallBack();
}

async function findFirstStore(): Promise<number | undefined> {
  const stores = read(ListStore);
  const position = await PermissionRepository.getLocation({ askGPS: true });
  if (position) {
    thisRun.storeSelectionSource = 1;
    read(ChooseStoreProvider).updateDistanceMatrix(position.latitude, position.longitude);
    return stores.getNearestStoreBy(position.latitude, position.longitude)?.storeID;
  }
  thisRun.storeSelectionSource = 2;
  const id = (await StoreRepository.getLatestOrderStore())?.storeId;
  return stores.storeList.data?.some(store => store.storeID === id) ? id : undefined;
}

/** Goes on once a store is chosen: to the shop, or to the sign-in after a first launch. */
async function chooseStoreCallBack(): Promise<void> {
  // A member who was signed out meanwhile is at the sign-in already.
  if (!BEFORE_THE_SHOP.includes(`${navigator.pageName}`)) return;
  if (await StorageManager.checkHasKey(FIRST_OPEN)) return void navigator.replaceAll("/home");
  await StorageManager.setStorage(FIRST_OPEN, 1);
  void navigator.replaceAll("/sign_in");
}
