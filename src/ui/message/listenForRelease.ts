import { text } from "~/locale/AppTranslations";
import { reloadApp } from "~/platform/app";
import { hasNewRelease } from "~/platform/release";
import { AppSnackBar } from "./AppSnackBar";

/** Milliseconds. Who fills something in may want to end that first. */
const DURATION = 30_000;

/** Says so when code can't be had because a new release has taken the place of the one that runs. */
export function listenForRelease(): void {
  let isTold = false;
  addEventListener("vite:preloadError", async () => {
    if (isTold) return;
    isTold = true;
    const onClose = () => (isTold = false);
    if (!(await hasNewRelease())) return onClose();
    const action = { label: text("refresh"), onPress: reloadApp };
    AppSnackBar.showFlushbar(text("popup_update_version_title"), { action, duration: DURATION, onClose });
  });
}
