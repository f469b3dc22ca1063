import { MapPin } from "lucide-react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { getDistanceFromLatLonInKm } from "~/core/distance";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { formatDistance } from "~/locale/format";
import { allowCamera, isCameraAllowed } from "~/platform/camera";
import { CheckPriceProductProvider } from "~/provider/price-check/CheckPriceProductProvider";
import { ListStore } from "~/provider/store/ListStore";
import { ask } from "~/ui/dialog/ask";
import { LEFT, untilLeft } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";
import { showPopupAskOpenSettings } from "./showPopupAskOpenSettings";

/** Lets only those go on to the camera who are in the store, and members where the back end lets them. */
export async function enterStore(storeId: number): Promise<void> {
  const check = read(CheckPriceProductProvider);
  const { position } = check.place;
  if (!position) return;
  check.place = { position, inStoreId: storeId };
  const { lat, lng, name } = read(ListStore).getStoreByID(storeId);
  const distance = getDistanceFromLatLonInKm(position.latitude, position.longitude, lat, lng);
  if (distance < remoteSwitches.minDistanceCheckPriceConfig) return openCamera();
  const isAllowedAnywhere = await mayCheckAnywhere();
  if (isAllowedAnywhere === LEFT) return;
  return isAllowedAnywhere ? openCamera() : tellOutside(name, distance);
}

/** The back end's word on it may still be on its way. */
async function mayCheckAnywhere(): Promise<boolean | typeof LEFT> {
  if (!GlobalConfig.isLogin) return false;
  const { config } = read(CheckPriceProductProvider);
  const answer = config.data ?? (await untilLeft(() => config.get()));
  return answer === LEFT ? LEFT : (answer?.vip ?? false);
}

async function tellOutside(store: string, distance: number): Promise<void> {
  await ask({
    icon: <MapPin size={40} color="var(--primary)" />,
    title: text("checkprice_scan_outside_store_title"),
    message: (
      <>
        <p>{text("checkprice_scan_outside_store")}</p>
        <p>{`${text("checkprice_your_location")} ${store}: ${formatDistance(distance, 2)}`}</p>
      </>
    ),
    answers: { ok: text("ok") },
  });
}

async function openCamera(): Promise<void> {
  const { page } = navigator;
  const wasAllowed = await isCameraAllowed().catch(() => false);
  const permission = await allowCamera().catch(() => "refused");
  // A second tap, or the back button, may have been quicker.
  if (navigator.page !== page) return;
  if (permission !== "granted") return void (await showPopupAskOpenSettings());
  appAnalytics.logScanPrice("start");
  if (!wasAllowed) appAnalytics.logScanPrice("access_camera");
  void navigator.replace("/check-price-scan-view");
}
