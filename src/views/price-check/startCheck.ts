import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { onResume } from "~/platform/app";
import { isLocationAllowed, type Position } from "~/platform/location";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { CheckPriceProductProvider } from "~/provider/price-check/CheckPriceProductProvider";
import { LEFT, untilLeft } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { enterStore } from "./enterStore";
import { showPopupAskOpenSettings } from "./showPopupAskOpenSettings";

/** Finds out where the shopper is, and asks in which store they stand. */
export async function startCheck(): Promise<void> {
  const position = await untilLeft(
    () => findPosition({ askGPS: true }),
    text("checkprice_ask_open_location_loading"),
  );
  if (position === LEFT) return;
  if (!position) return askForPosition();
  const check = read(CheckPriceProductProvider);
  check.place = { ...check.place, position };
  void navigator.push("/choose-store-check-price", { callback: enterStore });
}

/** Where the shopper is, to a few metres. The phone asks them while it doesn't know whether the app may know. */
export async function findPosition({ askGPS = false } = {}): Promise<Position | undefined> {
  const wasAllowed = await isLocationAllowed();
  const position = await PermissionRepository.getLocation({ askGPS, isExact: true });
  if (!wasAllowed) appAnalytics.logScanPrice(position ? "gps_accept_open" : "gpsno_accept_open");
  return position;
}

/** Who comes back from the settings with the location allowed needn't start once more. */
async function askForPosition(): Promise<void> {
  if (await isLocationAllowed()) return AppSnackBar.showFlushbar(text("checkprice_no_position"));
  const { page } = navigator;
  if (!(await showPopupAskOpenSettings())) return;
  const stop = onResume(async () => {
    stop();
    if (navigator.page !== page || !(await isLocationAllowed())) return;
    appAnalytics.logScanPrice("gps_accept_open");
    void startCheck();
  });
}
