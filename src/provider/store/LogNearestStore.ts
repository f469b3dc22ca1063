import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { getDistanceFromLatLonInKm } from "~/core/distance";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { type Competitors, readCompetitors } from "~/model/store/Competitors";
import type { Position } from "~/platform/location";
import { ListStore } from "./ListStore";

const LAST_TIME = "_keyLastTimeTracking";
const DAY = 24 * 60 * 60 * 1000;

/** Who is nearer than this, in kilometres, stands at the store. */
const AT_STORE = 0.2;

/** Its distance from the shopper is in kilometres. */
type NearestStore = Competitors & { distance: number };

/** Reports, once a day, that the shopper's location is known and at which store it is, another chain's or our own. */
export class LogNearestStore {
  /** Where the shopper was last. */
  position?: Position;
  /** The nearest store of another chain, as the last report found it. */
  nearestStore?: NearestStore;
  private isDone = false;

  async logLocationTrack(position: Position): Promise<void> {
    this.position = position;
    if (!(await isDue()) || this.isDone) return;
    this.isDone = true;
    appAnalytics.logFirebase("location_status_yes");
    // A list that can't be had says nothing about the other.
    this.nearestStore = await logCompetitor(position).catch(() => undefined);
    await logOwnStore(position).catch(() => {});
    await StorageManager.setStorage(LAST_TIME, new Date().toISOString());
  }
}

async function isDue(): Promise<boolean> {
  const last = await StorageManager.getObjectByKey(LAST_TIME).catch(() => undefined);
  const age = Date.now() - Date.parse(`${last}`);
  return Number.isNaN(age) || age >= DAY;
}

async function logCompetitor({ latitude, longitude }: Position): Promise<NearestStore | undefined> {
  const list: unknown[] = await (await fetch("/assets/stores/competitors.json")).json();
  const [nearest] = list
    .map(json => readCompetitors(new JsonReader(json)))
    .map(other => ({
      ...other,
      distance: getDistanceFromLatLonInKm(latitude, longitude, other.latitude, other.longitude),
    }))
    .sort((a, b) => a.distance - b.distance);
  if (nearest?.distance < AT_STORE) {
    appAnalytics.logFirebase("location_nearest_store", { store_name: nearest.brand + nearest.store });
  }
  return nearest;
}

async function logOwnStore({ latitude, longitude }: Position): Promise<void> {
  const stores = read(ListStore);
  await stores.checkListStore();
  const nearest = stores.sortLinear(latitude, longitude);
  if (nearest?.distance !== undefined && nearest.distance < AT_STORE) {
    appAnalytics.logFirebase("ping_closest_vemo", { store_name: nearest.nameTracking });
  }
}
