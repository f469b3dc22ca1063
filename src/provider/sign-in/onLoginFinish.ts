import { runInAction } from "mobx";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { moEngageTrackingUserLogin } from "~/core/analytics/engagementProfile";
import { GlobalConfig } from "~/core/GlobalConfig";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { read } from "~/core/read";
import type { UserInfo } from "~/model/account/UserInfo";
import { StoreRepository } from "~/repository/store/StoreRepository";
import { AddressProvider } from "../address/AddressProvider";
import { ECMProvider } from "../cart/ECMProvider";
import { CardProvider } from "../member/CardProvider";
import { loadFeaturedNeedCardNumber } from "./loadFeaturedNeedCardNumber";
import { startEach } from "./startEach";

/** Lets the features know of the customer who signed in through the shop, with a one-time code. */
export function onLoginFinish(customer: UserInfo): void {
  runInAction(() => {
    GlobalConfig.userInfo = customer;
    GlobalConfig.updateToken(customer.accessToken);
  });
  startEach([
    () => appOneSignal.sendTagsUserInfo(),
    () => StoreRepository.saveStoreToCustomer(),
    () => appAnalytics.setUserProperty("logon", "yes"),
    () => appAnalytics.logLoggedStatus(customer.hasCardNumber ? "yes" : "no"),
    () => customer.hasCardNumber && loadFeaturedNeedCardNumber(),
  ]);
  if (!GlobalConfig.isLogin) return;
  startEach([
    () => read(AddressProvider).loadAddress(),
    () => read(ECMProvider).syncLocalProductsWhenLogin({ skipReload: false }),
    () => read(CardProvider).getUserInfoStatus({ callPopup: true }),
    () => moEngageTrackingUserLogin(),
  ]);
}
