import { runInAction } from "mobx";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { moEngageLogout } from "~/core/analytics/engagementProfile";
import { GlobalConfig } from "~/core/GlobalConfig";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { attribution } from "~/platform/attribution";
import { StoreRepository } from "~/repository/store/StoreRepository";
import { forgetMember } from "./forgetMember";
import { startEach } from "./startEach";

/**
 * Makes the app a guest's, whichever way the member has gone. Both go in one step: with a guest's token, nothing of a
 * member can be asked for.
 */
export function onLogoutFinish(token = ""): void {
  runInAction(() => {
    if (token) GlobalConfig.updateToken(token);
    else GlobalConfig.endRegistration();
    if (GlobalConfig.appInfo) GlobalConfig.appInfo.tokenValid = false;
    GlobalConfig.userInfo = undefined;
    GlobalConfig.userInfoLoyalty = undefined;
  });
  startEach([
    () => forgetMember(),
    () => moEngageLogout(),
    () => StoreRepository.saveStoreToCustomer(),
    () => appOneSignal.sendTagsUserInfo(),
    () => attribution.setCustomerUserId(""),
    () => appAnalytics.logLoggedStatus("no"),
    () => appAnalytics.setUserProperty("logon", "no"),
  ]);
}
