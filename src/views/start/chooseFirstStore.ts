import { storeSelection } from "~/core/analytics/storeSelection";
import { currentStore } from "~/core/currentStore";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { wait } from "~/core/wait";
import type { Position } from "~/platform/location";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";
import { ListStore } from "~/provider/store/ListStore";
import { StoreRepository } from "~/repository/store/StoreRepository";
import { navigator } from "~/ui/navigator/Navigator";

/** Whether the app has reached its first page before. */
export const FIRST_OPEN = "first_time_open";
const PICKER = "/choose-store-on-launch";
const BEFORE_THE_SHOP = ["/", "/welcome", PICKER];

/** How long the splash waits for a location, in milliseconds. The shopper may leave the question for it unanswered. */
const PATIENCE = 5000;

/** The nearest store; without a location that of the last order; else the shopper picks one. */
export async function chooseFirstStore(): Promise<void> {
  const locating = PermissionRepository.getLocation({ askGPS: true });
  const position = await Promise.race([locating, wait(PATIENCE)]);
  const id = position ? findNearest(position) : await findLastOrdered();
  if (id !== undefined) return enter(id);
  void navigator.push(PICKER, { callback: chooseStoreCallBack });
  void locating.then(enterNearest);
}

/** A location that comes before the shopper has picked a store takes them on all the same. */
async function enterNearest(position: Position | undefined): Promise<void> {
  const id = position && navigator.pageName === PICKER ? findNearest(position) : undefined;
  if (id !== undefined) await enter(id);
}

async function enter(id: number): Promise<void> {
  read(ChooseStoreProvider).chooseStore(id);
  await read(ListStore).saveStoreID(id);
  await chooseStoreCallBack();
}

function findNearest({ latitude, longitude }: Position): number | undefined {
  storeSelection().source = 1;
  read(ChooseStoreProvider).updateDistanceMatrix(latitude, longitude);
  return read(ListStore).getNearestStoreBy(latitude, longitude)?.storeID;
}

async function findLastOrdered(): Promise<number | undefined> {
  storeSelection().source = 2;
  const id = (await StoreRepository.getLatestOrderStore())?.storeId;
  return currentStore.storeList.data?.some(store => store.storeID === id) ? id : undefined;
}

/** Goes on once a store is chosen: to the shop, or to the sign-in after a first launch. */
async function chooseStoreCallBack(): Promise<void> {
  // A member who was signed out meanwhile is at the sign-in already.
  if (!BEFORE_THE_SHOP.includes(`${navigator.pageName}`)) return;
  if (await StorageManager.checkHasKey(FIRST_OPEN)) return void navigator.replaceAll("/home");
  await StorageManager.setStorage(FIRST_OPEN, 1);
  void navigator.replaceAll("/sign_in");
}
