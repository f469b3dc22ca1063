import { oncePerRun } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { onMissingApp } from "~/platform/otherApps";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { followAttributionLinks } from "./attributionLinks";
import { followDynamicLinks } from "./dynamicLinks";
import { openPendingPush } from "./engagementClicks";
import { followPushes } from "./pushClicks";

/** Begins to take the shopper where pushes, messages and links lead. Each time the home shell starts, it is asked to. */
export function followOutside(): void {
  followAttributionLinks();
  follow();
  openPendingPush();
}

/** The services go on reporting while the shopper signs out and in again. */
const follow = oncePerRun(() => {
  followPushes();
  followDynamicLinks();
  onMissingApp(() => AppSnackBar.showFlushbar(text("app_missing")));
});
