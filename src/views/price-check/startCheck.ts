import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { onResume } from "~/platform/app";
import { isLocationAllowed } from "~/platform/location";
import { LEFT } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { enterStore } from "./enterStore";
import { waitForPosition } from "./findPosition";
import { showPopupAskOpenSettings } from "./showPopupAskOpenSettings";

/** Finds out where the shopper is, and asks in which store they stand. */
export async function startCheck(): Promise<void> {
  const position = await waitForPosition();
  if (position === LEFT) return;
  if (!position) return askForPosition();
  void navigator.push("/choose-store-check-price", { callback: enterStore });
}

/** Who comes back from the settings with the location allowed needn't start once more. */
async function askForPosition(): Promise<void> {
  if (await isLocationAllowed()) return AppSnackBar.showFlushbar(text("checkprice_no_position"));
  const { page } = navigator;
  if ((await showPopupAskOpenSettings()) !== "open") return;
  const stop = onResume(async () => {
    stop();
    if (navigator.page !== page || !(await isLocationAllowed())) return;
    appAnalytics.logScanPrice("gps_accept_open");
    void startCheck();
  });
}
