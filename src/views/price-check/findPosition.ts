import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { isLocationAllowed, type Position } from "~/platform/location";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { CheckPriceProductProvider } from "~/provider/price-check/CheckPriceProductProvider";
import { type LEFT, untilLeft } from "~/ui/dialog/behindLoading";

/** Where the shopper is, to a few metres. The phone asks them while it doesn't know whether the app may know. */
export async function findPosition({ askGPS = false } = {}): Promise<Position | undefined> {
  const wasAllowed = await isLocationAllowed();
  const position = await PermissionRepository.getLocation({ askGPS, isExact: true });
  if (!wasAllowed) appAnalytics.logScanPrice(position ? "gps_accept_open" : "gpsno_accept_open");
  if (position) {
    const check = read(CheckPriceProductProvider);
    check.place = { ...check.place, position };
  }
  return position;
}

/** The same while the shopper waits for it. */
export function waitForPosition(): Promise<Position | undefined | typeof LEFT> {
  return untilLeft(() => findPosition({ askGPS: true }), text("checkprice_ask_open_location_loading"));
}
