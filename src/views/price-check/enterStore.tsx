/*
 * Decides whether the shopper may scan in the chosen store, and opens the scanner. `enterStore`
 * tries the known position first, then the back end's permission, then a fresh position, and ends
 * with a message giving the distance. The position and the store are shared through the provider's
 * `place`. Each wait can end in `LEFT`, after which nothing more may open.
 */
import { MapPin } from "lucide-react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { getDistanceFromLatLonInKm } from "~/core/distance";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { formatDistance } from "~/locale/format";
import type { Store } from "~/model/store/Store";
import { allowCamera, isCameraAllowed } from "~/platform/camera";
import { hasAppSettings } from "~/platform/settingsPage";
import { CheckPriceProductProvider } from "~/provider/price-check/CheckPriceProductProvider";
import { ask } from "~/ui/dialog/ask";
import { LEFT, untilLeft } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";
import { waitForPosition } from "./findPosition";
import { showPopupAskOpenSettings } from "./showPopupAskOpenSettings";

/** Lets only those go on to the camera who are in the store, and members where the back end lets them. */
export async function enterStore(storeId: number): Promise<void> {
  const check = read(CheckPriceProductProvider);
  // Set before any wait, because the result page names this store. The copy keeps the position
  // found earlier.
  check.place = { ...check.place, inStoreId: storeId };
  const store = currentStore.getStoreByID(storeId);
  if (isIn(store)) return openCamera();
  const isAllowedAnywhere = await mayCheckAnywhere();
  if (isAllowedAnywhere === LEFT) return;
  if (isAllowedAnywhere) return openCamera();
  // The shopper may have gone in since.
  if ((await waitForPosition()) === LEFT) return;
  // `isIn` reads the position anew, so it sees the one that `waitForPosition` has just stored.
  return isIn(store) ? openCamera() : tellOutside(store);
}

/**
 * The limit is in kilometres and is itself outside: at a limit of 0.5, a distance of 0.5 doesn't
 * pass.
 */
const isIn = (store: Store) => distanceTo(store) < remoteSwitches.minDistanceCheckPriceConfig;

function distanceTo({ lat, lng }: Store): number {
  const { position } = read(CheckPriceProductProvider).place;
  // An unknown position is infinitely far, so it can't pass as being in the store.
  if (!position) return Number.POSITIVE_INFINITY;
  return getDistanceFromLatLonInKm(position.latitude, position.longitude, lat, lng);
}

/** The back end's word on it may still be on its way. */
async function mayCheckAnywhere(): Promise<boolean | typeof LEFT> {
  // Guests get their answer without waiting for the back end.
  if (!GlobalConfig.isLogin) return false;
  const { config } = read(CheckPriceProductProvider);
  // Only missing data is asked for again. If that brings no config either, the answer is no, and
  // the position decides.
  const answer = config.data ?? (await untilLeft(() => config.get()));
  return answer === LEFT ? LEFT : (answer?.vip ?? false);
}

async function tellOutside(store: Store): Promise<void> {
  await ask({
    icon: <MapPin size={40} color="var(--primary)" />,
    title: text("checkprice_scan_outside_store_title"),
    message: (
      <>
        <p>{text("checkprice_scan_outside_store")}</p>
        <p>{`${text("checkprice_your_location")} ${store.name}: ${formatDistance(distanceTo(store), 2)}`}</p>
      </>
    ),
    answers: { ok: text("ok") },
  });
}

async function openCamera(): Promise<void> {
  // Remembered before the first wait, to be compared after the last.
  const { page } = navigator;
  // Must be read before `allowCamera`, which may change it. The difference tells below whether
  // access was newly given.
  const wasAllowed = await isCameraAllowed().catch(() => false);
  const permission = await allowCamera().catch(() => "refused");
  // A second tap, or the back button, may have been quicker.
  if (navigator.page !== page) return;
  const isAllowed = permission === "granted";
  // Without a camera, the next page lets the shopper type the barcode.
  if (!isAllowed && hasAppSettings()) {
    const answer = await showPopupAskOpenSettings(text("check_price_scan_view_title_3"));
    // Only `"instead"`, the choice to type the barcode, goes on to the scanner page; other answers
    // stay here.
    if (answer !== "instead") return;
  }
  appAnalytics.logScanPrice("start");
  if (isAllowed && !wasAllowed) appAnalytics.logScanPrice("access_camera");
  void navigator.replace("/check-price-scan-view");
}
