import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { getDistanceFromLatLonInKm } from "~/core/distance";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { readCompetitors } from "~/model/store/Competitors";
import type { Position } from "~/platform/location";
import { ListStore } from "./ListStore";

const LAST_TIME = "_keyLastTimeTracking";
const DAY = 24 * 60 * 60 * 1000;

/** Who is nearer than this, in kilometres, stands at the store. */
const AT_STORE = 0.2;

/** Reports, once a day, that the shopper's location is known and at which store it is, another chain's or our own. */
export class LogNearestStore {
  private isDone = false;

  async logLocationTrack(position: Position): Promise<void> {
    if (!(await isDue()) || this.isDone) return;
    this.isDone = true;
    appAnalytics.logFirebase("location_status_yes");
    // A list that can't be had says nothing about the other.
    await logCompetitor(position).catch(() => {});
    await logOwnStore(position).catch(() => {});
    await StorageManager.setStorage(LAST_TIME, new Date().toISOString());
  }
}

async function isDue(): Promise<boolean> {
  const last = await StorageManager.getObjectByKey(LAST_TIME).catch(() => undefined);
  const age = Date.now() - Date.parse(`${last}`);
  return Number.isNaN(age) || age >= DAY;
}

async function logCompetitor(position: Position): Promise<void> {
  const list: unknown[] = await (await fetch("/assets/stores/competitors.json")).json();
  const [nearest] = list
    .map(json => readCompetitors(new JsonReader(json)))
    .map(({ brand, store, latitude, longitude }) => ({
      store_name: brand + store,
      distance: getDistanceFromLatLonInKm(position.latitude, position.longitude, latitude, longitude),
    }))
    .sort((a, b) => a.distance - b.distance);
  if (nearest?.distance < AT_STORE) {
    appAnalytics.logFirebase("location_nearest_store", { store_name: nearest.store_name });
  }
}

async function logOwnStore({ latitude, longitude }: Position): Promise<void> {
  const stores = read(ListStore);
  await stores.checkListStore();
  const nearest = stores.sortLinear(latitude, longitude);
  if (nearest?.distance !== undefined && nearest.distance < AT_STORE) {
    appAnalytics.logFirebase("ping_closest_vemo", { store_name: nearest.nameTracking });
  }
}
