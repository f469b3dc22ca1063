/*
 * Starts the follow-up work of a sign-in or a return to the app, in two groups. The first runs for
 * guests too and reports whether somebody is signed in. The second loads what belongs to a member,
 * and is reached only with one. Nothing is awaited, so callers go on at once.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { moEngageTrackingUserLogin } from "~/core/analytics/engagementProfile";
import { GlobalConfig } from "~/core/GlobalConfig";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { read } from "~/core/read";
import { StoreRepository } from "~/repository/store/StoreRepository";
import { AddressProvider } from "../address/AddressProvider";
import { ECMProvider } from "../cart/ECMProvider";
import { CheckPriceProductProvider } from "../price-check/CheckPriceProductProvider";
import { ReceiptProvider } from "../receipt/ReceiptProvider";
import { startEach } from "./startEach";

/** Lets the features know of the member who signed in with a PIN, or who came back to the app. */
export function onLoginComplete(): void {
  // Read once, so that the user property and the logged event agree.
  const status = GlobalConfig.isLogin ? "yes" : "no";
  startEach([
    () => appOneSignal.sendTagsUserInfo(),
    () => StoreRepository.saveStoreToCustomer(),
    () => appAnalytics.initForSetCustomerId(),
    () => appAnalytics.setUserProperty("logon", status),
    () => appAnalytics.logLoggedStatus(status),
  ]);
  // Receipts, addresses and the cart's sync below need a member.
  if (!GlobalConfig.isLogin) return;
  startEach([
    () => read(ReceiptProvider).initProvider(),
    () => read(CheckPriceProductProvider).config.load(),
    () => read(AddressProvider).listAddress.load(),
    () => read(ECMProvider).syncLocalProductsWhenLogin({ skipReload: true }),
    () => moEngageTrackingUserLogin(),
  ]);
}
