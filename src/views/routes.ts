import type { ComponentType } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { isLoginFrom } from "~/model/sign-in/LoginFrom";
import type { Route, Routes } from "~/ui/navigator/Route";
import {
  isCallback,
  isInt,
  isRecord,
  isText,
  map,
  none,
  optional,
  optionalMap,
  record,
  required,
} from "./arguments";
import { InitViewState } from "./start/InitViewState";

const readTitled = (json: JsonReader) => ({ title: json.text("title"), url: json.text("url") });
const readConfirm = (json: JsonReader) => ({ confirm: json.bool("confirm") });

/** Every page that a name opens. A name that is not here opens the home shell. */
export const routes: Routes = {
  // Start-up and shell
  "/": page(async () => InitViewState),
  "/home": page(
    async () => (await import("./home/HomePage")).HomePage,
    optionalMap(json => ({ fromView: json.text("fromView", undefined), tab: json.int("tab", undefined) })),
  ),
  "/maintain": nameless(page(async () => (await import("./start/MaintainMode")).MaintainMode)),
  "/welcome": page(async () => (await import("./start/WelcomeView")).WelcomeView),
  "/set-translate": page(async () => (await import("./account/LanguageSelectorPage")).LanguageSelectorPage),

  // Stores and price check
  "/my-store": coming("/my-store"),
  "/choose-store": page(
    async () => (await import("./store/ChooseStoreView")).ChooseStoreView,
    optional("callback", isCallback),
  ),
  "/choose-store-check-price": page(
    async () => (await import("./store/ChooseStoreView")).ChooseStoreViewCheckPrice,
    required("arguments", isRecord),
  ),
  "/choose-store-on-launch": page(
    async () => (await import("./store/ChooseStoreView")).ChooseStoreViewCheckOnLaunch,
    optional("callback", isCallback),
  ),
  "/check-price-intro-view": coming("/check-price-intro-view"),
  "/check-price-scan-view": coming("/check-price-scan-view"),
  "/check-price-result-view": coming("/check-price-result-view"),
  "/check-price-feedback-view": coming("/check-price-feedback-view"),
  "/check-price-takephoto-not-sell-view": coming(
    "/check-price-takephoto-not-sell-view",
    required("cameras", Array.isArray),
  ),

  // Product catalogue
  "/ecm-search-product": coming("/ecm-search-product"),
  "/ecm-product-detail": coming("/ecm-product-detail", required("product", isRecord)),
  "/favorite-product": nameless(coming("/favorite-product")),

  // Checkout and orders
  "/ecm-one-page-checkout-view": coming("/ecm-one-page-checkout-view"),
  "/ecm-register-suceess-view": coming(
    "/ecm-register-suceess-view",
    optionalMap(json => ({
      isInstantDelivery: json.value("isInstantDelivery") === true,
      zaloPayMessage: json.text("zaloPayMessage", ""),
    })),
  ),
  "/ecm-register-error-view": coming(
    "/ecm-register-error-view",
    optionalMap(json => ({ zaloPayMessage: json.text("zaloPayMessage", "") })),
  ),
  "/ecm-tracking-order-view": coming(
    "/ecm-tracking-order-view",
    map(json => ({ order: json.int("order"), status: json.int("status") })),
  ),
  "/ecm-history": coming("/ecm-history", optional("tab", isInt, 1)),
  "/exchange-and-return-request": coming("/exchange-and-return-request"),

  // Membership, points card and receipts
  "/receipts": coming("/receipts"),
  "/scan-receipt-intro": coming("/scan-receipt-intro"),
  "/scaning-receipt": coming("/scaning-receipt", optional("callback", isCallback)),
  "/most-purchase": coming("/most-purchase"),
  "/account-lumo_history": coming("/account-lumo_history"),
  "/account-connect": coming("/account-connect", required("loginInfo", isRecord)),
  "/account-information": coming("/account-information", required("loginInfo", isRecord)),
  "/verified_email": coming("/verified_email", required("loginInfo", isRecord)),
  "/lumo": forMembers(coming("/lumo")),
  "/quill_membership": forMembers(coming("/quill_membership")),
  "/quill_about": coming("/quill_about"),
  "/quillone_terms": coming("/quillone_terms"),
  "/loyalty_membership": coming("/loyalty_membership"),
  "/loyalty_my_wallet": coming("/loyalty_my_wallet"),
  "/loyalty_my_wallet_detail": coming(
    "/loyalty_my_wallet_detail",
    map(json => ({ coupon: record(json, "coupon") })),
  ),
  "/loyalty_my_wallet_history": coming("/loyalty_my_wallet_history"),

  // Vouchers and cash vouchers
  "/voucher_listing": coming(
    "/voucher_listing",
    optionalMap(json => ({ tab: json.value("tab") })),
  ),
  "/my-voucher": forMembers(
    coming(
      "/my-voucher",
      optionalMap(json => ({ tab: json.value("tab") })),
    ),
  ),
  "/loyalty_voucher_detail": coming(
    "/loyalty_voucher_detail",
    map(json => ({ voucher: record(json, "voucher"), fromCollect: json.bool("fromCollect") })),
  ),
  "/loyalty_voucher_info": coming(
    "/loyalty_voucher_info",
    map(json => ({ voucher: record(json, "voucher"), showqr: json.bool("showqr") })),
  ),
  "/loyalty_voucher_checkout": coming("/loyalty_voucher_checkout"),
  "/redeem_cash_coupon": coming("/redeem_cash_coupon"),
  "/landing_page_voucher": nameless(coming("/landing_page_voucher")),

  // Flash sale, stalls and quick commerce
  "/flash_sale_detail_view": coming("/flash_sale_detail_view", required("params", isRecord)),
  "/stall_detail_view": coming(
    "/stall_detail_view",
    map(json => ({ stall: record(json, "stall"), schemeActiveId: json.int("schemeActiveId", undefined) })),
  ),
  "/quick_ecommerce": nameless(coming("/quick_ecommerce")),
  "/quick_ecommerce_cate_detail": nameless(
    coming(
      "/quick_ecommerce_cate_detail",
      map(json => ({ cateDetail: json.value("cateDetail"), cateId: json.int("cateId", undefined) })),
    ),
  ),
  "/qe_stall_detail_view": nameless(
    coming(
      "/qe_stall_detail_view",
      map(json => ({ stall: json.value("stall"), stallId: json.int("stallId", undefined) })),
    ),
  ),

  // Home, campaigns and content
  "/newsfeed": coming("/newsfeed"),
  "/notification": coming("/notification"),
  "/catalog-detail-view": coming("/catalog-detail-view", required("catalog", isRecord)),
  "/campaign_detail_view": coming(
    "/campaign_detail_view",
    map(json => ({ campaign: record(json, "campaign"), schemeActiveId: json.int("schemeActiveId") })),
  ),
  "/game-rule": coming("/game-rule"),
  "/game-web-view": coming("/game-web-view", required("game", isRecord)),
  "/survey": coming("/survey", required("survey", isRecord)),
  "/moe_card": page(async () => (await import("./notification/MoEngageCard")).MoEngageCard),

  // Web pages
  "/web-view": nameless(
    page(async () => (await import("./common/WebViewRouter")).WebViewRouter, required("url", isText)),
  ),
  "/show-web-view": nameless(
    page(async () => (await import("./common/ShowWebView")).ShowWebView, map(readTitled)),
  ),
  "/pdf_preview": nameless(
    page(async () => (await import("./common/PDFPreview")).PDFPreview, map(readTitled)),
  ),

  // Profile and account settings
  "/account-setting": coming("/account-setting"),
  "/account_personal": coming(
    "/account_personal",
    map(json => ({
      isCreateCard: json.bool("isCreateCard", false),
      isLinkCard: json.bool("isLinkCard", false),
      productDetail: json.bool("productDetail", false),
      canPop: json.bool("canPop", false),
      updateFormLoyaltyCard: json.bool("updateFormLoyaltyCard", false),
      currentInfo: json.value("currentInfo"),
    })),
  ),
  "/account_share": coming("/account_share", map(none)),
  "/profile_info": coming(
    "/profile_info",
    optionalMap(json => ({
      beforeView: json.text("beforeView", undefined),
      beforeVoucher: json.value("beforeVoucher"),
    })),
  ),
  "/change_phone": coming("/change_phone", map(readConfirm)),
  "/change_email": coming("/change_email", map(readConfirm)),
  "/verify_email": coming("/verify_email", map(readConfirm)),
  "/update_email": coming(
    "/update_email",
    map(json => ({ confirm: json.bool("confirm", undefined) })),
  ),
  "/change_security_question": coming("/change_security_question"),
  "/change_pin": coming("/change_pin"),
  "/app_security": coming("/app_security"),
  "/set-notification": coming("/set-notification"),
  "/account-faq": coming("/account-faq"),
  "/account-contact": coming("/account-contact"),
  "/supportpage": coming("/supportpage"),
  "/termspage": coming("/termspage"),
  "/consent_info": coming(
    "/consent_info",
    map(json => ({ fromView: json.text("from_view") })),
  ),
  "/remove-account": nameless(coming("/remove-account")),
  "/remove-account-success": nameless(coming("/remove-account-success")),
  "/remove-account-done": nameless(coming("/remove-account-done")),

  // Sign-in and account security
  "/sign_in": page(
    async () => (await import("./sign-in/SignInView")).SignInView,
    optionalMap(json => ({
      isUnauthorization: json.value("isUnauthorization") === true,
      canBack: json.value("canBack") === true,
    })),
  ),
  "/sign_in_email": page(async () => (await import("./sign-in/SignInEmailView")).SignInEmailView),
  "/input_pin": page(
    async () => (await import("./sign-in/InputPinView")).InputPinView,
    map(json => ({
      username: json.text("username", undefined),
      phoneNumber: json.text("phoneNumber", undefined),
      email: json.text("email", undefined),
      accountOver365: json.bool("accountOver365", false),
    })),
  ),
  "/register_by_otp": page(
    async () => (await import("./sign-in/InputOTPView")).InputOTPView,
    map(json => ({
      phoneNumber: json.text("phoneNumber"),
      otpRefText: json.text("otpRefText"),
      username: json.text("username", undefined),
      posAccount: json.bool("posAccount", false),
      loginOTP: json.bool("loginOTP", false),
      accountOver365: json.bool("accountOver365", false),
    })),
  ),
  "/input-phone": page(
    async () => (await import("./sign-in/InputPhone")).InputPhone,
    required("from", isLoginFrom),
  ),
  "/verified-phone": page(
    async () => (await import("./sign-in/VerifiedPhone")).VerifiedPhone,
    required("from", isLoginFrom),
  ),
  "/setup_pin": page(
    async () => (await import("./sign-in/SetupPINView")).SetupPINView,
    map(json => ({
      phoneNumber: json.text("phoneNumber"),
      posAccount: json.bool("posAccount", false),
      dataToken: json.value("dataToken"),
    })),
  ),
  "/setup_confirm_pin": page(
    async () => (await import("./sign-in/SetupConfirmPINView")).SetupConfirmPINView,
    map(json => ({
      firstPIN: json.text("firstPIN"),
      isResetPIN: json.bool("isResetPIN", false),
      pinResetRequestCode: json.text("pinResetRequestCode", ""),
      username: json.text("username", undefined),
    })),
  ),
  "/setup_security_question": page(
    async () => (await import("./sign-in/SetupSecurityQuestionView")).SetupSecurityQuestionView,
    map(json => ({
      phoneNumber: json.text("phoneNumber"),
      setupPINCode: json.text("setupPINCode"),
      checkedZuTC: json.bool("checkedZuTC"),
      checkedConsent: json.bool("checkedConsent"),
      posAccount: json.bool("posAccount"),
      dataToken: json.value("dataToken"),
    })),
  ),
  "/recovery_account": page(
    async () => (await import("./sign-in/RecoveryAccountView")).RecoveryAccountView,
    optionalMap(json => ({ username: json.text("username", undefined) })),
  ),
  "/reset_pin": page(
    async () => (await import("./sign-in/ResetPINView")).ResetPINView,
    map(json => ({
      pinResetRequestCode: json.text("pinResetRequestCode"),
      username: json.text("username", undefined),
    })),
  ),
};

function page<P extends object>(
  load: () => Promise<ComponentType<P>>,
  read: (argument: unknown) => object = none,
): Route {
  return { page: load as Route["page"], read, nameless: false };
}

/** A page of a feature that is still to come. Its argument is checked all the same. */
function coming(name: string, read: (argument: unknown) => object = none): Route {
  return page(
    async () => (await import("./MissingPage")).MissingPage,
    argument => ({ ...read(argument), name }),
  );
}

function nameless(route: Route): Route {
  return { ...route, nameless: true };
}

/** A guest gets the sign-in page instead. */
function forMembers(route: Route): Route {
  return { ...route, instead: () => (GlobalConfig.isLogin ? undefined : "/sign_in") };
}
