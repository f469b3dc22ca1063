import { runInAction } from "mobx";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { moEngageLogout } from "~/core/analytics/engagementProfile";
import { GlobalConfig } from "~/core/GlobalConfig";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { thisRun } from "~/core/thisRun";
import { savedMember } from "~/repository/member/savedMember";
import { StoreRepository } from "~/repository/store/StoreRepository";
import { UserStateProvider } from "../member/UserStateProvider";
import { startEach } from "./startEach";

/** Makes the app a guest's. What the holders keep of the member goes by itself as soon as the profile is gone. */
export function onLogoutFinish(): void {
  runInAction(() => {
    if (GlobalConfig.appInfo) GlobalConfig.appInfo.tokenValid = false;
    GlobalConfig.userInfo = undefined;
    GlobalConfig.userInfoLoyalty = undefined;
  });
  startEach([
    () => savedMember.forget(),
    () => moEngageLogout(),
    () => StoreRepository.saveStoreToCustomer(),
    () => appOneSignal.sendTagsUserInfo(),
    () => appAnalytics.logLoggedStatus("no"),
    () => appAnalytics.setUserProperty("logon", "yes"),
  ]);
}

/** The same for a member whom the back end no longer accepts, and who may not be the next one to sign in here. */
export function onForcedLogout(): void {
  onLogoutFinish();
  thisRun.fallbackUsername = undefined;
  startEach([
    () => read(UserStateProvider).resetData(),
    () => StorageManager.clearStorageByKey("showConsentDialog"),
    () => StorageManager.clearStorageByKey("USERNAME"),
  ]);
}
