import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import type { UserInfo } from "~/model/account/UserInfo";
import type { LoginInfo } from "~/model/member/LoginInfo";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { LoginFrom } from "~/model/sign-in/LoginFrom";
import { AccountRepository } from "~/repository/account/AccountRepository";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { navigator } from "~/ui/navigator/Navigator";
import { goLumoView } from "../member/goLumoView";
import { ECMHistoryCounterProvider } from "../order/ECMHistoryCounterProvider";
import { FavoriteProvider } from "../product/FavoriteProvider";
import { VoucherUserProvider } from "../voucher/VoucherUserProvider";

type Way = () => unknown;

/** Who started the login there goes on there. Who opened the page gets on once its lists are up to date. */
const waysBack: Partial<Record<LoginFrom, Way>> = {
  voucher: () => navigator.pop(read(VoucherUserProvider).refreshVoucher()),
  favoriteProduct: () => navigator.pop(read(FavoriteProvider).favoriteProducts.refresh()),
  other: () => navigator.pop(),
  ecommerce() {
    appAnalytics.logLoginEcommerce();
    return navigator.replace("/ecm-one-page-checkout-view");
  },
};

/** Finds out where the customer goes on after the shop's login. What it gives leads there. */
export async function finishShopLogin(customer: UserInfo, from: LoginFrom): Promise<Way> {
  const info = await AccountRepository.getFullInformation(GlobalConfig.userInfoLoyalty?.phone);
  const isComplete = info?.isFullInfo !== false;
  const product = isComplete && from === "productDetail" && (await loadProductBefore());
  if (product) return () => navigator.replace("/ecm-product-detail", { product });
  const wayBack = isComplete && waysBack[from];
  if (wayBack) return wayBack;
  // Who came to link a card has it in the purse, whatever card the app holds.
  if (customer.hasCardNumber && (from !== "lumo" || customer.physicalCard)) return showCard;
  if (isComplete && from === "fastLogin") return () => navigator.popUntil("/home");
  const loginInfo: LoginInfo = { user: customer, cardChoice: isComplete ? 2 : 1, from };
  return () => navigator.replace("/account-connect", { loginInfo });
}

async function showCard(): Promise<void> {
  await goLumoView();
  await read(ECMHistoryCounterProvider).orderCounting.load();
}

/** The product that the shopper was looking at. Its page left the barcode. */
export async function loadProductBefore(): Promise<ECMProduct | null | undefined> {
  const barcode = await StorageManager.getObjectByKey("back_product_detail");
  return typeof barcode === "string" ? ECMRepository.fetchProductDetail(barcode) : undefined;
}
