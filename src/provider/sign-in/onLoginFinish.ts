/*
 * Swaps the app over to the customer of a shop login, then starts the features. The order matters:
 * the former member is cleared and the token replaced before the profile is asked for, and the
 * features start once a profile has been sought, or made up from the customer.
 */
import { runInAction } from "mobx";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { moEngageTrackingUserLogin } from "~/core/analytics/engagementProfile";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { read } from "~/core/read";
import type { UserInfo } from "~/model/account/UserInfo";
import { readUserInfoLoyalty, type UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { StoreRepository } from "~/repository/store/StoreRepository";
import { AddressProvider } from "../address/AddressProvider";
import { ECMProvider } from "../cart/ECMProvider";
import { CardProvider } from "../member/CardProvider";
import { refreshMember } from "../profile/refreshMember";
import { forgetMember } from "./forgetMember";
import { loadFeaturedNeedCardNumber } from "./loadFeaturedNeedCardNumber";
import { startEach } from "./startEach";

/**
 * Lets the features know of the customer who signed in through the shop, with a one-time code. The customer's token
 * takes the place of the member's, so the profile must be the customer's as well.
 */
export async function onLoginFinish(customer: UserInfo): Promise<void> {
  // Also true when nobody was signed in. The same number, say "0912345678" twice, keeps the
  // profile at hand.
  const isOther = GlobalConfig.userInfoLoyalty?.phone !== customer.phone;
  // Not awaited, yet its removals have all been started before `refreshMember` is called.
  if (isOther) void forgetMember();
  // One action, so that no observer sees the new token beside the other member's profile.
  runInAction(() => {
    if (isOther) GlobalConfig.userInfoLoyalty = undefined;
    GlobalConfig.userInfo = customer;
    GlobalConfig.updateToken(customer.accessToken);
  });
  await refreshMember();
  // A second try, before making do with the shop's data.
  if (!GlobalConfig.isLogin) await refreshMember();
  if (!GlobalConfig.isLogin) runInAction(() => (GlobalConfig.userInfoLoyalty = profileOf(customer)));
  startEach([
    () => appOneSignal.sendTagsUserInfo(),
    () => StoreRepository.saveStoreToCustomer(),
    () => appAnalytics.setUserProperty("logon", "yes"),
    () => appAnalytics.logLoggedStatus(customer.hasCardNumber ? "yes" : "no"),
    () => customer.hasCardNumber && loadFeaturedNeedCardNumber(),
  ]);
  // The steps below need a member's profile.
  if (!GlobalConfig.isLogin) return;
  startEach([
    () => read(AddressProvider).listAddress.load(),
    () => read(ECMProvider).syncLocalProductsWhenLogin({ skipReload: false }),
    () => read(CardProvider).getUserInfoStatus({ callPopup: true }),
    () => moEngageTrackingUserLogin(),
  ]);
}

/** Until the profile can be had, the member is who the shop knows them as. */
function profileOf(customer: UserInfo): UserInfoLoyalty {
  // Renamed to the keys of a profile answer, so that the usual reader can build it.
  const { phone, firstName, lastName, email, customerId, virtualCard, physicalCard } = customer;
  const card = { virtual_card_id: virtualCard, physical_card_id: physicalCard };
  return readUserInfoLoyalty(
    new JsonReader({ phone, firstName, lastName, email, ...card, customerID: customerId, b2b: {} }),
  );
}
