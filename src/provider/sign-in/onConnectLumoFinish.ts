import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { loadFeaturedNeedCardNumber } from "./loadFeaturedNeedCardNumber";
import { startEach } from "./startEach";

/** Lets the features know of a points card that the member has just linked or got. */
export function onConnectLumoFinish(): void {
  startEach([
    () => loadFeaturedNeedCardNumber(),
    () => appOneSignal.sendTagsUserInfo(),
    () => appAnalytics.setUserProperty("logon", "yes"),
    () => appAnalytics.logLoggedStatus("yes"),
  ]);
}
