/*
 * Begins a price check with the shopper's position. startCheck gets it behind a loading dialog,
 * keeps it in the place of CheckPriceProductProvider and opens the store list with enterStore as
 * callback. enterStore reads that position back, compares it with the chosen store's, and goes on
 * to the camera. The position has to be stored before the list opens, since enterStore does
 * nothing without one.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { getDistanceFromLatLonInKm } from "~/core/distance";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { formatDistance } from "~/locale/format";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { CheckPriceProductProvider } from "~/provider/price-check/CheckPriceProductProvider";
import { ListStore } from "~/provider/store/ListStore";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";

/** Finds out where the shopper is, and asks in which store they stand. */
export async function startCheck(): Promise<void> {
  const check = read(CheckPriceProductProvider);
  const position = await behindLoading(
    () => PermissionRepository.getLocation({ askGPS: true }),
    text("checkprice_ask_open_location_loading"),
  );
  appAnalytics.logScanPrice(position ? "gps_accept_open" : "gpsno_accept_open");
  if (!position) return PermissionRepository.showPopupOpenSetting();
  // The spread keeps the rest of place, so an inStoreId that is already there survives until
  // enterStore writes a new object.
  check.place = { ...check.place, position };
  void navigator.push("/choose-store-check-price", { callback: enterStore });
}

/** Lets only those go on to the camera who are in the store, and members where the back end lets them. */
async function enterStore(storeId: number): Promise<void> {
  const check = read(CheckPriceProductProvider);
  const { position } = check.place;
  if (!position) return;
  check.place = { position, inStoreId: storeId };
  const { lat, lng, name } = read(ListStore).getStoreByID(storeId);
  const distance = getDistanceFromLatLonInKm(position.latitude, position.longitude, lat, lng);
  const isAllowedAnywhere = GlobalConfig.isLogin && check.config.data?.vip;
  // The limit itself counts as outside: with a limit of 0.5, a distance of 0.5 is stopped and 0.49
  // goes on. The exemption needs both a sign-in and a loaded config with vip; while config.data is
  // undefined, the limit holds.
  if (distance >= remoteSwitches.minDistanceCheckPriceConfig && !isAllowedAnywhere) {
    await ask({
      title: text("checkprice_scan_outside_store_title"),
      message: (
        <>
          <p>{text("checkprice_scan_outside_store")}</p>
          <p>{`${text("checkprice_your_location")} ${name}: ${formatDistance(distance)}`}</p>
        </>
      ),
      answers: { ok: text("ok") },
    });
    return;
  }
  // The camera comes after the distance, so that nobody is asked for it only to be turned away as
  // too far off.
  if (!(await PermissionRepository.checkCameraPermission())) return;
  appAnalytics.logScanPrice("start");
  void navigator.replace("/check-price-scan-view");
}
